using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Packages;

/// <summary>Something that is in a package, and whether it is needed no more. A tap on it explains it.</summary>
public abstract class PackageProductListItemBase : ListItem<PackageProductListItemBase.ProductData>
{
    [Bind] private RewardListItem _reward;
    [Bind] private Text? _txtName;

    /// <summary>Where there is no room for it, it stands in place of the name.</summary>
    [Bind] private Text? _txtNotice;

    protected override void Show(ProductData data)
    {
        RewardCells.Show(_reward, data.RewardListItemData);
        string name = data.RewardListItemData?.GetName() ?? "";
        string? notice = data.RewardListItemData?.GetSpareNotice();
        if (_txtName != null) _txtName.Value = _txtNotice == null ? notice ?? name : name;
        if (_txtNotice == null) return;
        _txtNotice.GameObject.SetActive(notice != null);
        _txtNotice.Value = notice ?? "";
    }

    public abstract class ProductData : ListItemData
    {
        public int ProductListId { get; set; }

        public RewardListItem.RewardListItemData? RewardListItemData { get; set; }
    }
}
