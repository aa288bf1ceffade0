using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui.Rows;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Tavern;

/// <summary>A legend who can be called.</summary>
public sealed class TavernPackLegendListItem : ListItem<TavernPack>
{
    [Bind] private Image _imgCard;
    [Bind] private SkeletonGraphic _hero;
    [Bind] private Text _txtName;
    [Bind] private GameObject _goSale;

    protected override void Show(TavernPack pack)
    {
        if (pack.Hero is not { } legend) return;
        _imgCard.Sprite = AtlasService.GetCardGround(legend.ColorType);
        GameUtils.SetUnitSpine(_hero, legend.Id, ResourceType.SD);
        _txtName.Value = LocalText.GetString(legend.StrName);
        _goSale.SetActive(pack.IsSale);
    }
}
