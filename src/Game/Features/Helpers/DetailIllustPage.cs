using Game.Services.Assets;
using Game.Ui.Pages;
using Game.Ui.Rows.Heroes;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Repositories.Client;

namespace Game.Features.Helpers;

/// <summary>Nothing but the figure in its place. A costume may bring a place of its own.</summary>
public sealed class DetailIllustPage : Page<DetailIllustContent>
{
    private const int SomebodysFigure = 8100210;
    private const string HelpersPlace = "green";

    [Bind] private Image _imgPlace;
    [Bind] private SkeletonGraphic _sgHero;
    [Bind] private GameObject _goHelper;
    [Bind] private SkeletonGraphic _sgHelper;
    [Bind] private Button _btnLeft;
    [Bind] private Button _btnRight;
    [Bind] private Button _btnBack;

    public override PageId GetId() => PageId.DetailIllust;

    public override void Open(bool playOpenSound = true)
    {
        UpdateView();
        base.Open(playOpenSound);
    }

    public override void Close()
    {
        bool wasOpened = IsOpened;
        base.Close();
        if (wasOpened) _content.OnEndContent();
    }

    protected override void OnStarted()
    {
        _btnLeft.Clicked += () => Move(-1);
        _btnRight.Clicked += () => Move(1);
        _btnBack.Clicked += () => OnClick_Escape();
    }

    private void Move(int steps)
    {
        _content.Move(steps);
        UpdateView();
    }

    private void UpdateView()
    {
        var (hero, helper) = (_content.CurHeroData, _content.CurHelperData);
        _goHelper.SetActive(helper != null);
        _sgHero.GameObject.SetActive(hero != null);
        if (helper != null) HelperDetailPage.ShowFigure(_sgHelper, helper.HelperId);
        if (hero != null) ShowHero(hero);
        string? costumePlace = hero?.CostumeData?.BgResourceName;
        _imgPlace.Sprite = !string.IsNullOrEmpty(costumePlace) ? SpriteService.GetIllustBg(costumePlace)
            : hero?.UnitData is { } unit ? SpriteService.GetHeroesBg(unit) : SpriteService.GetHeroesBg(HelpersPlace);
        _btnLeft.GameObject.SetActive(_content.CurIndex > 0);
        _btnRight.GameObject.SetActive(_content.CurIndex < _content.DataCount - 1);
    }

    private void ShowHero(UnitListItem.UnitListItemData hero)
    {
        if (hero.UnitData is { } unit
            && GameUtils.SetUnitSpine(_sgHero, unit.Id, ResourceType.Illust, hero.CostumeData?.Id ?? 0, hero.IsAwaken, UnitSpineViewType.UnitInfo) != null) return;
        Log.Warning($"There is no figure of hero {hero.UnitData?.Id}.");
        GameUtils.SetSpine(_sgHero, SomebodysFigure, CostumeType.Normal, UnitSpineViewType.None);
    }
}
