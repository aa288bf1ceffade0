/*
 * Draws the Data of its content and lets the player walk through the resting heroes. Open builds
 * the ban list, the countdown and the defence, and shows the first hero. The arrows and the rows
 * go through UpdateBanHeroSpine, which keeps _banIndex in range. Close ends the content before the
 * page itself closes.
 */
using System.Globalization;
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui.Pages;
using Game.Ui.Rows;
using Game.Ui.Rows.Heroes;
using Game.Ui.Widgets;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Features.Leagues;

/// <summary>On the stage those who rest this season, below them the own defence.</summary>
public sealed class TopHonorParticipatePage : ArenaPage<TopHonorParticipateContent>
{
    [Bind] private Button _btnBack;
    [Bind] private Button _btnGuide;
    [Bind] private Countdown _time;
    [Bind] private Image _imgBg;
    [Bind] private SkeletonGraphic _sgBanHero;
    [Bind] private Button _btnBanLeftMove;
    [Bind] private Button _btnBanRightMove;
    [Bind] private ListView _banHeroes;
    [Bind] private Text _txtPower;
    [Bind] private HeroListItemLarge[] _listItemLargeHeroes = [];
    [Bind] private Button _btnParticipate;
    [Bind] private Button _btnDeckChange;

    private int _banIndex;

    public override PageId GetId() => PageId.TopHonorParticipate;

    /// <summary>
    /// Empty instead of null, so it can be counted before the content has data.
    /// </summary>
    private List<UnitListItem.UnitListItemData> Banned => _content == null || _content.Data == null ? [] : _content.Data.BanHeroDatas;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_LeagueWar_TopHonor");
        if (_content == null || _content.Data is not { } data) return;
        CountToClose(_time, data.EndAt, LocalText.GetString("Top_Honor_Application_Time"));
        _banHeroes.Init<UnitListItem>(Banned.Count, (row, i) =>
        {
            row.UpdateView(Banned[i]);
            // The row hands back its data, whose Index serves as the place in the ban list.
            row.ClickEvent = hero => UpdateBanHeroSpine(hero.Index);
        });
        _banHeroes.Refill();
        UpdateBanHeroSpine(0);
        // Exactly one of the two buttons shows, and both lead to OnParticipate.
        _btnParticipate.GameObject.SetActive(!data.IsParticipate);
        _btnDeckChange.GameObject.SetActive(data.IsParticipate);
        // Groups the digits the same way in every locale: 12345 becomes 12,345.
        _txtPower.Value = data.DefDeckPower.ToString("n0", CultureInfo.InvariantCulture);
        Slots.Fill(_listItemLargeHeroes, data.DefDeckDatas, static (row, hero) => row.UpdateView(hero));
    }

    public override void Close()
    {
        _time.Stop();
        if (IsOpened && _content != null) _content.OnEndContent();
        base.Close();
    }

    protected override void OnStarted()
    {
        _btnBack.Clicked += () => OnClick_Escape();
        _btnGuide.Clicked += ArenaContent.OnGuide;
        // The content is read at the click, so the handler uses the one the page has then.
        _btnParticipate.Clicked += () => Go(_content.OnParticipate);
        _btnDeckChange.Clicked += () => Go(_content.OnParticipate);
        _btnBanLeftMove.Clicked += () => UpdateBanHeroSpine(_banIndex - 1);
        _btnBanRightMove.Clicked += () => UpdateBanHeroSpine(_banIndex + 1);
    }

    /// <summary>Brings one of those who rest onto the stage. It stays empty when nobody does.</summary>
    private void UpdateBanHeroSpine(int index)
    {
        // With 3 heroes, index 3 becomes 2 and -1 becomes 0. For an empty list the inner Max keeps
        // the upper bound at 0, because Clamp throws when it lies below the lower one.
        _banIndex = Math.Clamp(index, 0, Math.Max(Banned.Count - 1, 0));
        // Null when nobody rests. The stage and both arrows are then hidden below.
        var hero = Banned.ElementAtOrDefault(_banIndex);
        var unit = hero?.UnitData;
        _sgBanHero.GameObject.SetActive(unit != null);
        _btnBanLeftMove.GameObject.SetActive(_banIndex > 0);
        _btnBanRightMove.GameObject.SetActive(_banIndex < Banned.Count - 1);
        // The costume's own background goes first, then the unit's, and red when there is neither.
        _imgBg.Sprite = hero?.CostumeData?.BgResourceName is { Length: > 0 } place ? SpriteService.GetHeroesBg(place)
            : unit != null ? SpriteService.GetHeroesBg(unit) : SpriteService.GetHeroesBg(ColorType.Red);
        if (unit != null) GameUtils.SetUnitSpine(_sgBanHero, unit.Id, ResourceType.SD);
    }
}
