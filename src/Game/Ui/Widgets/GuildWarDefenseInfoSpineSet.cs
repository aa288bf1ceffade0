using Game.Data;
using Game.Services.Assets;
using QvApiModels.Hero;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Ui.Widgets;

/// <summary>A defender, and how much is left of them. Who is beaten is grey and has no floor.</summary>
public sealed class GuildWarDefenseInfoSpineSet : ContentViewBase
{
    [Bind] private SkeletonGraphic _sg;
    [Bind] private Image _imgFloor;
    [Bind] private ProgressBar _hp;
    [Bind] private Image _imgAttribute;

    /// <param name="hero">Who it is, and what they wear.</param>
    /// <param name="hp">From 0 to 1.</param>
    public void UpdateView(HeroInventoryUnitWithCostume hero, float hp)
    {
        GameUtils.SetUnitSpine(_sg, hero.UnitMetaId, ResourceType.SD, hero.CostumeMetaId, hero.IsAwaken);
        GameUtils.SetUnitSpineShadow(_sg, false);
        _sg.Effect = hp > 0 ? null : GreyEffect.Full;
        _hp.Jump(hp);
        _imgFloor.GameObject.SetActive(hp > 0);
        var color = MetaTableManager.UnitRepository.Get(hero.UnitMetaId)?.ColorType ?? ColorType.Red;
        _imgFloor.Sprite = SpriteService.GetUnitInfoFloor(color);
        _imgAttribute.GameObject.SetActive(DataManager.SettingBlockDataManager.SettingBlockData.UseSymbol);
        _imgAttribute.Sprite = AtlasService.GetEnemyAttributeIcon(color);
    }
}
