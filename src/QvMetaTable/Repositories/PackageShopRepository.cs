/*
 * Keeps the rows of package_shop_data by Id and adds lookups by user level and by the product ids
 * of four stores. Postprocess builds these lookups from the loaded rows, so until then they find
 * nothing. An unknown product id gives null.
 */
using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The packages of the package shop.</summary>
public sealed class PackageShopRepository : QvDictRepository<PackageShopData, int>
{
    /// <summary>
    /// The key is a user level only because Postprocess lets in no rows but those with
    /// AppearCondition.UserLevel; values of other conditions would mix with the levels.
    /// </summary>
    private readonly RowGroups<PackageShopData, int> _userLevelOffers = new(package => package.AppearConditionValue);
    private Dictionary<string, PackageShopData> _googlePlayDatas = [];
    private Dictionary<string, PackageShopData> _appStoreDatas = [];
    private Dictionary<string, PackageShopData> _oneStoreDatas = [];
    private Dictionary<string, PackageShopData> _huaweiDatas = [];

    public override string TableFileName => "package_shop_data";

    protected override int KeySelector(PackageShopData row) => row.Id;

    public List<PackageShopData> GetAllDatas() => [.. GetValues()];

    /// <summary>The packages that appear on the way from one user level to another, both included.</summary>
    public List<PackageShopData> GetUserLevelRangeDatas(int minLevel, int maxLevel)
    {
        var packages = new List<PackageShopData>();
        // Packages come out ordered by level, and levels without any add nothing. From 3 to 5 it
        // reads 3, 4 and 5; a minLevel above maxLevel gives an empty list.
        for (int level = minLevel; level <= maxLevel; level++)
            packages.AddRange(_userLevelOffers.Get(level) ?? []);
        return packages;
    }

    /// <summary>The package that a store sells under this product id, as in the three lookups below.</summary>
    public PackageShopData? GetDataByGooglePlayKey(string key) => _googlePlayDatas.GetValueOrDefault(key);

    public PackageShopData? GetDataByAppStoreKey(string key) => _appStoreDatas.GetValueOrDefault(key);

    public PackageShopData? GetDataByOneStoreKey(string key) => _oneStoreDatas.GetValueOrDefault(key);

    public PackageShopData? GetDataByHuaweiKey(string key) => _huaweiDatas.GetValueOrDefault(key);

    protected override void Postprocess(IReadOnlyList<PackageShopData> loaded)
    {
        base.Postprocess(loaded);
        _userLevelOffers.Refill(loaded.Where(package => package.AppearCondition == AppearCondition.UserLevel));
        _googlePlayDatas = ByProductId(loaded, package => package.GooglePlay);
        _appStoreDatas = ByProductId(loaded, package => package.AppStore);
        _oneStoreDatas = ByProductId(loaded, package => package.OneStore);
        _huaweiDatas = ByProductId(loaded, package => package.Huawei);
    }

    /// <summary>Of several packages with the same product id the last one counts.</summary>
    private static Dictionary<string, PackageShopData> ByProductId(IReadOnlyList<PackageShopData> loaded, Func<PackageShopData, string?> selectId)
    {
        var packages = new Dictionary<string, PackageShopData>(StringComparer.Ordinal);
        foreach (PackageShopData package in loaded)
        {
            // Rows with a null or empty id get no entry: a null key would throw, and the empty
            // ones would all share one entry.
            if (selectId(package) is { Length: > 0 } productId)
                packages[productId] = package;
        }

        return packages;
    }
}
