using QvEngine.Layouts;

namespace Game.Features.Shops.Packages;

/// <summary>A package, or a book of them.</summary>
public sealed class PackageshopPageTypeItemView : PackageshopPagedItemView
{
    [Bind] private PackageOffer _offer;

    protected override void ShowPackage() => _offer.Show(_content, Package);
}
