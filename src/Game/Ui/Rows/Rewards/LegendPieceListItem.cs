using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Rewards;

/// <summary>A piece of a legendary hero.</summary>
public sealed partial class LegendPieceListItem : SlotListItem
{
    [Bind] private Image _imgColorSymbol;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not ItemData data) return;
        var unit = MetaTableManager.UnitRepository.Get(data.HeroId);
        if (data.ItemData == null || unit == null)
        {
            ShowNothing();
            _imgColorSymbol.GameObject.SetActive(false);
            return;
        }

        ShowThing(AtlasService.GetItemLargeIcon(data.ItemData.IconResource), AtlasService.GetItemFrame(data.ItemData.ItemGrade));
        ShowCount(data.Amount);
        ShowColorSymbol(_imgColorSymbol, unit.ColorType);
    }
}
