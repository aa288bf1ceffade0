namespace Game.Ui.Rows.Packages;

/// <summary>A thing of an offer, above its name.</summary>
public sealed class PackageshopTriggerProductInfoListItem : PackageProductListItemBase
{
    public sealed class PackageshopTriggerProductInfoListItemData : ProductData;
}
