/*
 * Shows one package as a picture with its price and, where the layout has one, a badge. Inactive
 * data hides the row and leaves the rest untouched.
 */
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Packages;

/// <summary>A package beside others. Its picture says what is in it.</summary>
public sealed class PackageshopCellListItem : ListItem<PackageshopCellListItem.PackageshopCellListItemData>
{
    [Bind] private Image _imgItem;
    [Bind] private PackagePrice _packagePrice;
    [Bind] private UIBadge? _badge;

    protected override void Show(PackageshopCellListItemData data)
    {
        GameObject.SetActive(data.IsActive);
        if (!data.IsActive) return;
        _imgItem.Sprite = AtlasService.GetPackageShopCellItem(data.ResourceName);
        _packagePrice.Show(data.TableId);
        if (_badge == null) return;
        // The flag of the package shown before must go first, or it could remain beside the new
        // one. Packages without a daily or monthly gift then get None.
        _badge.ClearFlags();
        _badge.SetFlag(PackageBadge.Of(data.TableId));
    }

    public sealed class PackageshopCellListItemData : ListItemData
    {
        public bool IsActive { get; set; }

        public int TableId { get; set; }

        public string ResourceName { get; set; } = "";
    }
}
