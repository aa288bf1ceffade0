using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Packages;

/// <summary>Something that is in a package. A tap on it explains it.</summary>
public abstract class PackageProductListItemBase : ListItem
{
    [Bind] private RewardListItem _reward;
    [Bind] private Text? _txtName;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not ProductData data) return;
        RewardCells.Show(_reward, data.RewardListItemData);
        if (_txtName != null) _txtName.Value = data.RewardListItemData?.GetName() ?? "";
    }

    public abstract class ProductData : ListItemData
    {
        public int ProductListId { get; set; }

        public RewardListItem.RewardListItemData? RewardListItemData { get; set; }
    }
}
