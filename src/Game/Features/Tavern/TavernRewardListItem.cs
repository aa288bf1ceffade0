/*
 * Fills one card of a call's result and then plays out, step by step, what a guest who was here
 * before turns into. Show sets the card or the thing, the new mark and the light of the grade at
 * once, then starts Tell, which goes on by itself through timed waits. Show and OnHidden both
 * raise _round, and Tell compares it after each wait, so a telling that belongs to an earlier
 * result stops before it touches the row again.
 */
using System.Globalization;
using Game.Services.Sounds;
using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvValues;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using ViewType = Game.Features.Tavern.TavernReward.ViewType;

namespace Game.Features.Tavern;

/// <summary>Who came. One who was here before leaves a soul stone, and when there are enough of those, mileage.</summary>
public sealed class TavernRewardListItem : ListItem<TavernReward>
{
    /// <summary>
    /// How long the card stands alone before Tell shows what came of it.
    /// </summary>
    private const float HeroSeconds = 1;
    /// <summary>
    /// How long the soul stones stay before the mileage takes their place; a result without mileage
    /// keeps them on view.
    /// </summary>
    private const float SoulStoneSeconds = 1.2f;

    [Bind] private GameObject _goCard;
    [Bind] private Button _btnCard;
    [Bind] private Image _imgGround;
    [Bind] private Image _imgFace;
    [Bind] private Image _imgFrame;
    [Bind] private Image _imgCrest;
    [Bind] private UIStarGrade _starGrade;
    [Bind] private GameObject _goThing;
    [Bind] private RewardListItem _reward;
    [Bind] private GameObject _goNew;
    [Bind] private GameObject _goSoulStone;
    [Bind] private ProgressBar _soulStones;
    [Bind] private GameObject _goSoulStonesFull;
    [Bind] private GameObject _goSoulStoneMax;
    [Bind] private GameObject _goSoulStoneEffect;
    [Bind] private Graphic[] _soulStoneLights = [];
    [Bind] private GameObject _goMileage;
    [Bind] private GameObject _goMileageEfx;
    [Bind] private Image _imgMileage;
    [Bind] private Text _txtMileage;
    [Bind] private GameObject _goLegendPiece;
    [Bind] private Image _imgLegendPiece;
    [Bind] private Text _txtLegendPiece;
    [Bind] private GameObject _goGrade;
    [Bind] private Graphic[] _grade = [];

    /// <summary>
    /// Number of the current showing. Tell holds the number it was started with, and a difference
    /// means that the row has been filled anew or hidden since.
    /// </summary>
    private int _round;

    protected override void Show(TavernReward result)
    {
        _goCard.SetActive(result.Unit != null);
        _goThing.SetActive(result.Unit == null);
        _goNew.SetActive(result.IsNew);
        if (result.Unit is { } unit)
        {
            _imgGround.Sprite = AtlasService.GetCardGround(unit.ColorType);
            _imgFace.Sprite = AtlasService.GetUnitLargeIcon(unit.ResourceId, ResourceType.Illust);
            _imgFrame.Sprite = AtlasService.GetCardFrame(unit.ColorType, unit.BirthGrade);
            _imgCrest.Sprite = AtlasService.GetCardCrest(unit.BirthGrade);
            _starGrade.SetStarGrade((int)unit.BirthGrade, false, 0);
        }
        else
        {
            RewardCells.Show(_reward, result.Reward);
        }

        ShowGrade(result);
        // Not awaited, so Show returns at the first wait. The number is raised before the call,
        // which makes a telling still waiting for the former result stale.
        _ = Tell(result, ++_round);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        // The data are read at the click and not when the handler is added, so a row that was
        // filled again explains what it shows now.
        _btnCard.Clicked += () => RewardCells.Explain((Data as TavernReward)?.Reward);
    }

    protected override void OnHidden() => _round++;

    /// <summary>Great guests stand in the light of their grade.</summary>
    private void ShowGrade(TavernReward result)
    {
        // The arms are tried from the top, so the higher light wins: a Star5 unit is gold whatever
        // its Grade, and a Star4 unit with Grade Rare is violet, not blue. A result that fits no
        // arm gets null, which hides the light.
        Color? light = result switch
        {
            { Grade: GachaGrade.Legend } or { Unit.BirthGrade: >= BirthGrade.Star5 } => new Color(1, 0.78f, 0.18f),
            { Grade: GachaGrade.Unique } or { Unit.BirthGrade: BirthGrade.Star4 } => new Color(0.79f, 0.41f, 1),
            { Grade: GachaGrade.Rare } => new Color(0.31f, 0.7f, 1),
            _ => null,
        };
        _goGrade.SetActive(light != null);
        foreach (var part in _grade) part.Color = light ?? Color.White;
    }

    /// <summary>
    /// Light for the soul stone effect by the unit's colour; a colour not named here gets the
    /// violet of the last arm.
    /// </summary>
    private static Color LightOf(ColorType color) => color switch
    {
        ColorType.Red => new Color(1, 0.48f, 0.4f),
        ColorType.Yellow => new Color(1, 0.84f, 0.3f),
        ColorType.Green => new Color(0.6f, 0.95f, 0.35f),
        ColorType.Blue => new Color(0.4f, 0.8f, 1),
        _ => new Color(0.85f, 0.55f, 1),
    };

    /// <summary>First who it is, then what they leave. One of all cards is heard.</summary>
    private async Task Tell(TavernReward result, int round)
    {
        // Runs before the first wait, still within Show, so nothing of the former result stays
        // visible on a row that is used again.
        foreach (var later in new[] { _goSoulStone, _goSoulStoneMax, _goSoulStoneEffect, _goMileage, _goMileageEfx, _goLegendPiece }) later.SetActive(false);
        Sound(SoundManager.Efx.GachaResultHero);
        // A new guest leaves nothing behind and a plain item has nothing to change into, so both
        // end with the card as it is.
        if (result.IsNew || result.Kind == ViewType.Item) return;
        await Wait.Seconds(HeroSeconds);
        // During the wait the row may have gone or received another result; going on would write
        // this result's stones over that one.
        if (IsGone || round != _round) return;
        // Legend pieces are a way of their own: they show icon and amount and end here, without
        // soul stones or mileage.
        if (result is { Kind: ViewType.LegendPiece, Reward: { } pieces })
        {
            Sound(SoundManager.Efx.GachaResultChangingSoulStone);
            _imgLegendPiece.Sprite = AtlasService.GetItemSmallIcon(pieces.GetIconResource());
            _txtLegendPiece.Value = string.Create(CultureInfo.InvariantCulture, $"x{pieces.Amount}");
            _goLegendPiece.SetActive(true);
            return;
        }

        // The check for more than zero also keeps the division below sound. A result without a
        // unit or without a limit skips the stones, and their wait with them.
        if (result is { Unit: { } unit, MostSoulStones: > 0 })
        {
            Sound(SoundManager.Efx.GachaResultChangingSoulStone);
            foreach (var light in _soulStoneLights) light.Color = LightOf(unit.ColorType);
            _goSoulStoneEffect.SetActive(true);
            _goSoulStone.SetActive(true);
            _goSoulStonesFull.SetActive(result.SoulStones >= result.MostSoulStones);
            // The bar ends at 1 while the text keeps the true numbers: 5 of 20 fills a quarter, 30
            // of 20 fills the bar and reads 30/20.
            _soulStones.Value = Math.Min((float)result.SoulStones / result.MostSoulStones, 1);
            _soulStones.Text = string.Create(CultureInfo.InvariantCulture, $"{result.SoulStones}/{result.MostSoulStones}");
            if (result.Kind != ViewType.Mileage) return;
            await Wait.Seconds(SoulStoneSeconds);
            // The second wait needs the same check, since the row can change during this one as
            // well.
            if (IsGone || round != _round) return;
        }

        // Reached after HeroSeconds when no stones were shown, otherwise after both waits, 2.2
        // seconds in all. The check is needed again for results that skipped the block above.
        if (result.Kind != ViewType.Mileage) return;
        Sound(SoundManager.Efx.GachaResultChangingMileage);
        _goSoulStone.SetActive(false);
        _goSoulStoneMax.SetActive(result.Unit != null);
        _goMileageEfx.SetActive(true);
        _goMileage.SetActive(true);
        _imgMileage.Sprite = AtlasService.GetCurrencySmallIcon(result.MileageCurrencyId);
        _txtMileage.Value = string.Create(CultureInfo.InvariantCulture, $"x{result.Mileage}");

        void Sound(SoundManager.Efx sound)
        {
            // The sounds follow the first card's own course: if that card is new, the later sounds
            // are not played, even when other cards turn into stones.
            if (result.Index == 0) SoundManager.PlayUISound(sound);
        }
    }
}
