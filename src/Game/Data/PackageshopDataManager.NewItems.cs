using Game.Services;
using QvEngine.Storage;

namespace Game.Data;

/// <content>
/// Which packages the player has not looked at yet. One that is always on sale is new only while it belongs to the newest edition of the
/// shop; one that comes for a while is new each time that it comes.
/// </content>
public sealed partial class PackageshopDataManager
{
    private static string NewItemKey => $"PackageNewItem_{Managers.User.UserId}";

    private IEnumerable<PackageInfo> GroupedInfos => PackageInfos.Values.SelectMany(static infos => infos);

    public static List<PackageNewCheckData> GetPackageNewList() => StoredRecords.Read<List<PackageNewCheckData>>(NewItemKey) ?? [];

    public static void SavePackageNewList(List<PackageNewCheckData> list)
    {
        StoredRecords.Write(NewItemKey, list);
        Preferences.Save();
    }

    public bool HaveNewItem() => GroupedInfos.Any(static info => info.NewItem && IsOnSale(info.PackageDisplayStand, info.PackageShopData));

    /// <summary>The shop shows these packages.</summary>
    public void SetPackagesSeen(List<int> packageIds)
    {
        foreach (var info in GroupedInfos.Where(info => packageIds.Contains(info.PackageDisplayStand.Id))) info.NewItem = false;
        var known = GetPackageNewList();
        foreach (var entry in known.Where(entry => packageIds.Contains(entry.Id))) entry.IsShown = true;
        SavePackageNewList(known);
    }

    private void MarkNewItems()
    {
        var known = GetPackageNewList();
        known.RemoveAll(entry => GetDisplayStand(entry.Id) is null);
        foreach (var info in GroupedInfos)
        {
            var (stand, row) = (info.PackageDisplayStand, info.PackageShopData);
            bool comesForAWhile = row.SaleMinute > 0;
            if (!comesForAWhile && row.PackageShopVer != HighestVersion) continue;
            if (!IsOnSale(stand, row) || (comesForAWhile && IsRemovableItem(row, stand.PurchaseCount)))
            {
                known.RemoveAll(entry => entry.Id == row.Id);
                continue;
            }

            var entry = known.Find(entry => entry.Id == row.Id);
            if (entry is null) known.Add(entry = new PackageNewCheckData { Id = row.Id, Version = row.PackageShopVer });
            info.NewItem = !entry.IsShown;
        }

        SavePackageNewList(known);
    }

    /// <summary>A package that was on sale, and whether the player has looked at it.</summary>
    public sealed class PackageNewCheckData
    {
        public int Id { get; set; }

        public int Version { get; set; }

        public bool IsShown { get; set; }
    }
}
