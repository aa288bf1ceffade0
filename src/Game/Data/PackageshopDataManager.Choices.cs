using QvMetaTable.Defines;
using PackageProductData = QvMetaTable.Tables.PackageProductData;

namespace Game.Data;

/// <content>Packages that the player puts together: one product of each group.</content>
public sealed partial class PackageshopDataManager
{
    private readonly Dictionary<int, List<CustomPackageProductData>> _customPackageDatas = [];

    public enum CustomPackageProductType
    {
        Fixed,
        Choosable,
    }

    public static bool IsCustomPackage(int packageId) =>
        Tables.IsLoaded && RowOf(packageId) is { MainPackageCategory: MainPackageCategory.Limited, PackageLayoutType: PackageLayoutType.CustomPackage };

    public void SetCustomPackages()
    {
        _customPackageDatas.Clear();
        foreach (var stand in PackageDisplayStands.Where(static stand => IsCustomPackage(stand.Id)))
        {
            _customPackageDatas[stand.Id] =
            [
                .. Tables.PackageProductRepository.GetByProductListId(RowOf(stand.Id)!.ProductListId)
                    .GroupBy(static product => product.ChoiceGroupNum).Select(static group => Choice([.. group])),
            ];
        }
    }

    /// <summary>The groups of a package. Their products are shared, and so is what the player has picked.</summary>
    public List<CustomPackageProductData> GetCustomPackageGroup(int packageId) => [.. _customPackageDatas.GetValueOrDefault(packageId) ?? []];

    private static CustomPackageProductData Choice(List<PackageProductData> products)
    {
        var type = products.Count > 1 ? CustomPackageProductType.Choosable : CustomPackageProductType.Fixed;
        return new CustomPackageProductData(type, [.. products.Select((product, place) => new CustomPackageItemData(place + 1, product, type))]);
    }

    /// <summary>One group of a package.</summary>
    public sealed record CustomPackageProductData(CustomPackageProductType CustomPackageProductType, List<CustomPackageItemData> ItemDatas);

    /// <summary>One product of a group.</summary>
    /// <param name="index">Its place in the group, from 1.</param>
    public sealed class CustomPackageItemData(int index, PackageProductData product, CustomPackageProductType type)
    {
        public int Index => index;

        public PackageProductData Product => product;

        public CustomPackageProductType CustomPackageProductType => type;

        /// <summary>Whether the player has picked it.</summary>
        public bool IsSelect { get; set; }
    }
}
