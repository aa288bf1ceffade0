using Game.Services.Assets;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Tavern;

/// <summary>The legend who was chosen, in the light of their own place.</summary>
public sealed class TavernLegendView : TavernView
{
    [Bind] private GameObject _goSky;
    [Bind] private Image _imgTitle;
    [Bind] private Image _imgFloor;
    [Bind] private SkeletonGraphic _hero;
    [Bind] private Text _txtName;
    [Bind] private Text _txtComplete;

    /// <summary>Whoever pays for pieces that only become coins knows it before.</summary>
    public override void UpdateView() =>
        _txtComplete.GameObject.SetActive(Pack?.Hero is { } legend && DataManager.Hero.ContainsUnitMetaId(legend.Id) && DataManager.Hero.GetLackingStones(legend) == 0);

    protected override void OnPack(TavernPack pack)
    {
        var look = pack.Draw as LegendGachaTypeData;
        LegendLook.SetSky(_goSky, look?.BgResource);

        // Luna, who keeps watch there, would stand half behind the legend's name.
        if (_goSky.GetInChildren<SkeletonGraphic>() is { } keeper) keeper.GameObject.SetActive(false);
        _ = DataManager.Advent.LoadTitleImg(_imgTitle, look?.WebLogoImage);
        if (pack.Hero is not { } legend) return;
        _imgFloor.Sprite = SpriteService.GetUnitInfoFloor(legend.ResourceId);
        GameUtils.SetUnitSpine(_hero, legend.Id, ResourceType.SD);
        _txtName.Value = LocalText.GetString(legend.StrName);
    }
}
