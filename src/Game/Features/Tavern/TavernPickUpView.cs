using System.Globalization;
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvMetaTable.Defines;

namespace Game.Features.Tavern;

/// <summary>The guest of the week, and for how long. Between two guests the heroes walk past, a step every few seconds.</summary>
public sealed class TavernPickUpView : TavernView
{
    private const float StepSeconds = 3;

    [Bind] private GameObject _goGuest;
    [Bind] private GameObject _goComing;
    [Bind] private Image _imgBg;
    [Bind] private Image _imgFloor;
    [Bind] private SkeletonGraphic _illustration;
    [Bind] private Image _imgInfo;
    [Bind] private Text _txtName;
    [Bind] private Text _txtOdds;
    [Bind] private Countdown[] _times = [];
    [Bind] private SkeletonGraphic[] _walkers = [];

    protected override void OnPack(TavernPack pack)
    {
        _goGuest.SetActive(pack.Hero != null);
        _goComing.SetActive(pack.Hero == null);
        foreach (var time in _times) time.Begin(pack.ChangesAt, write: static left => UIUtils.GetRemainingDateString(left));
        var color = pack.Hero?.ColorType ?? ColorType.Purple;
        _imgBg.Sprite = SpriteService.GetUnitInfoBg(color);
        _imgFloor.Sprite = SpriteService.GetUnitInfoFloor(color);
        if (pack.Hero is not { } hero)
        {
            _ = Walk();
            return;
        }

        _txtName.Value = LocalText.GetString(hero.StrName);
        _txtOdds.Value = LocalText.GetStringFormat("Tavern_Guest_Odds", LocalText.GetString(hero.StrName));
        GameUtils.SetUnitSpine(_illustration, hero.Id, ResourceType.SD);
        DataManager.Packageshop.ShowPicture(_imgInfo, string.Create(CultureInfo.InvariantCulture, $"tavern_pickup_{hero.Id}id"));
    }

    private async Task Walk()
    {
        var heroes = MetaTableManager.UnitRepository.GetValues().Where(static unit => unit.BirthGrade == BirthGrade.Star5 && unit.SpeciesType != SpeciesType.Player).ToList();
        for (int step = 0; !IsGone; step++)
        {
            for (int i = 0; i < _walkers.Length && heroes.Count > 0; i++)
            {
                await GameUtils.SetUnitSpineAsync(_walkers[i], heroes[(step + i) % heroes.Count].Id, 0, false, ResourceType.SD);
                if (IsGone) return;
                if (i == _walkers.Length / 2) _walkers[i].PlayOnce("attack", "idle");
            }

            do await Wait.Seconds(StepSeconds);
            while (!IsGone && !IsInSight);
        }
    }
}
