using System.Globalization;
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvMetaTable.Defines;
using QvMetaTable.Repositories.Client;

namespace Game.Features.Tavern;

/// <summary>The guest of the week, and for how long. Between two guests the heroes walk past, a step every few seconds.</summary>
public sealed class TavernPickUpView : TavernView
{
    private const float StepSeconds = 3;
    private const float GlideSeconds = 0.2f;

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

    /// <summary>As many as there are walkers. The first and the last lie outside of the screen.</summary>
    [Bind] private Transform[] _trSdTransforms = [];

    /// <summary>Whoever pays for a guest who would leave nothing but coins knows it before.</summary>
    public override void UpdateView()
    {
        if (Pack?.Hero is not { } hero) return;
        _txtOdds.Value = UIUtils.GetRewardData(RewardType.Hero, hero.Id, 1, 0)?.GetSpareNotice()
            ?? LocalText.GetStringFormat("Tavern_Guest_Odds", LocalText.GetString(hero.StrName));
    }

    protected override void OnPack(TavernPack pack)
    {
        _goGuest.SetActive(pack.Hero != null);
        _goComing.SetActive(pack.Hero == null);
        foreach (var time in _times) time.Begin(pack.ChangesAt, write: _ => UIUtils.GetRestTimeAtString(pack.ChangesAt));
        var color = pack.Hero?.ColorType ?? ColorType.Purple;
        _imgBg.Sprite = SpriteService.GetUnitInfoBg(color);
        _imgFloor.Sprite = SpriteService.GetUnitInfoFloor(color);
        if (pack.Hero is not { } hero)
        {
            _ = Walk();
            return;
        }

        _txtName.Value = LocalText.GetString(hero.StrName);
        GameUtils.SetUnitSpine(_illustration, hero.Id, ResourceType.Illust, view: UnitSpineViewType.None);
        DataManager.Packageshop.ShowPicture(_imgInfo, string.Create(CultureInfo.InvariantCulture, $"tavern_pickup_{hero.Id}id"), isNeeded: false);
    }

    /// <summary>With each step everybody goes one place on. Whoever has left comes back on the other side as somebody else.</summary>
    private async Task Walk()
    {
        var heroes = MetaTableManager.UnitRepository.GetValues().Where(static unit => unit.BirthGrade == BirthGrade.Star5 && unit.SpeciesType != SpeciesType.Player).ToList();
        int places = _walkers.Length;
        if (heroes.Count == 0) return;
        for (int i = 0; i < places; i++)
        {
            await GameUtils.SetUnitSpineAsync(_walkers[i], heroes[i % heroes.Count].Id, 0, false, ResourceType.SD);
            if (IsGone) return;
            PutAt(_walkers[i], _trSdTransforms[i]);
        }

        for (int step = 1; ; step++)
        {
            do await Wait.Seconds(StepSeconds);
            while (!IsGone && !IsInSight);
            if (IsGone) return;
            for (int i = 0; i < places - 1; i++) Glide(_walkers[(step + i) % places], _trSdTransforms[i]);
            var center = _walkers[(step + (places / 2)) % places];
            center.GameObject.MoveToFront();
            center.PlayOnce("attack", "idle");
            var newcomer = _walkers[(step + places - 1) % places];
            PutAt(newcomer, _trSdTransforms[places - 1]);
            await GameUtils.SetUnitSpineAsync(newcomer, heroes[(step + places - 1) % heroes.Count].Id, 0, false, ResourceType.SD);
        }
    }

    private static void PutAt(SkeletonGraphic walker, Transform place) =>
        (walker.Transform.AnchoredPosition, walker.Transform.Scale) = (place.AnchoredPosition, place.Scale);

    private static void Glide(SkeletonGraphic walker, Transform place)
    {
        walker.Transform.MoveTo(place.AnchoredPosition, GlideSeconds);
        walker.Transform.ScaleTo(place.Scale, GlideSeconds);
    }
}
