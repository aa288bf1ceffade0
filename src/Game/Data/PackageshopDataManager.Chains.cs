using QvEngine;
using QvMetaTable.Defines;
using PackageShopData = QvMetaTable.Tables.PackageShopData;

namespace Game.Data;

/// <content>Chains of packages: each can be bought only when the one before is sold out.</content>
public sealed partial class PackageshopDataManager
{
    private readonly SortedDictionary<int, List<RelayPackageInfo>> _relayPackages = [];

    public static bool IsRelayPackage(int packageId) =>
        Tables.IsLoaded && RowOf(packageId) is { MainPackageCategory: MainPackageCategory.Limited, PackageLayoutType: PackageLayoutType.RelayPackage };

    public void SetRelayPackages()
    {
        _relayPackages.Clear();
        foreach (var stand in PackageDisplayStands.Where(static stand => IsRelayPackage(stand.Id)))
        {
            var row = RowOf(stand.Id)!;
            if (!_relayPackages.TryGetValue(row.SubPackageCategoryNum, out var chain)) _relayPackages[row.SubPackageCategoryNum] = chain = [];
            chain.Add(new RelayPackageInfo(row) { BuyCount = stand.PurchaseCount });
        }
    }

    public bool CanBuyRelayPackage(int packageId)
    {
        if (FindStep(packageId) is not { IsBought: false } step) return false;
        int before = step.PackageShopData.RelayBeforePackageId;
        return before == 0 || ChainOf(packageId)!.Find(other => other.Id == before) is { IsBought: true };
    }

    public bool IsBoughtRelayPackage(int packageId) => FindStep(packageId) is { IsBought: true };

    /// <summary>The whole chain of a package, first step first.</summary>
    public List<RelayPackageInfo> GetRelayPackageGroup(int packageId) =>
        [.. (ChainOf(packageId) ?? []).OrderBy(static step => step.PackageShopData.RelayPackageGroupOrderNum)];

    /// <summary>After a purchase.</summary>
    public void UpdateRelayPackage(int packageId, int purchaseCount)
    {
        if (RowOf(packageId) is null) Log.Error($"(UpdateRelayPackage)해당 판매상품({packageId})을 찾을수 없습니다.");
        else if (FindStep(packageId) is { } step) step.BuyCount = purchaseCount;
    }

    private List<RelayPackageInfo>? ChainOf(int packageId) => RowOf(packageId) is { } row ? _relayPackages.GetValueOrDefault(row.SubPackageCategoryNum) : null;

    private RelayPackageInfo? FindStep(int packageId) => ChainOf(packageId)?.Find(step => step.Id == packageId);

    /// <summary>One step of a chain.</summary>
    public sealed class RelayPackageInfo(PackageShopData row)
    {
        public int Id => row.Id;

        public PackageShopData PackageShopData => row;

        public int BuyCount { get; set; }

        public int TotalBuyCount => row.PackagePurchaseCount;

        public bool IsBought => BuyCount >= TotalBuyCount;
    }
}
