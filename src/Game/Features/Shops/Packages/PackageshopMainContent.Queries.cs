using Game.Data;
using Game.Services;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows.Rewards;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Shops.Packages;

/// <content>What the pages and rows ask about a package.</content>
public sealed partial class PackageshopMainContent
{
    /// <summary>The season that runs, for the pass that belongs to it.</summary>
    public static SeasonPassData? CurrSeasonPassData =>
        DataManager.Mission is { SeasonPassInfo: { AvailSeasonPass: true } pass } ? MetaTableManager.SeasonPassRepository.Get(pass.MetaId) : null;

    /// <summary>A basket is filled once, whatever its limit.</summary>
    public static bool CanBuyItem(PackageShopData package) => PackageshopDataManager.IsRelayPackage(package.Id)
        ? DataManager.Packageshop.CanBuyRelayPackage(package.Id)
        : DataManager.Packageshop.GetDisplayStand(package.Id) is { } stand && package.PackagePurchaseCount > stand.PurchaseCount
            && (stand.PurchaseCount == 0 || !PackageshopDataManager.IsCustomPackage(package.Id));

    /// <summary>How often the player may have it, in words. Empty when there is no limit.</summary>
    public static string GetLimitString(PackageShopData package)
    {
        if (package.PackagePurchaseLimitType == PackagePurchaseLimitType.PerPeriod)
            return LocalText.GetStringFormat("Package_Btn_Monthly_Dia_Pack_Notice", package.ActivationDays);
        if (package.PackagePurchaseLimitType is not (>= PackagePurchaseLimitType.Daily and <= PackagePurchaseLimitType.Account)) return "";
        string times = package.PackagePurchaseCount == 1 ? "Once" : "Count";
        return LocalText.GetStringFormat($"Package_Btn_{package.PackagePurchaseLimitType}_{times}", package.PackagePurchaseCount, CountOf(package));
    }

    /// <summary>A step of a chain whose turn has not come yet.</summary>
    public static bool IsAhead(PackageShopData package) =>
        PackageshopDataManager.IsRelayPackage(package.Id) && !CanBuyItem(package) && !DataManager.Packageshop.IsBoughtRelayPackage(package.Id);

    /// <summary>What stands beside its price: how often the player may have it, or that earlier steps come first.</summary>
    public static string GetBuyLimitString(PackageShopData package) =>
        IsAhead(package) ? LocalText.GetStringFormat("Package_Shop_Unavailable_Purchase", CountOf(package), package.PackagePurchaseCount) : GetLimitString(package);

    /// <summary>When a package that came for a while goes again, in Unix milliseconds. 0 for those that stay.</summary>
    public static long GetEndDate(PackageShopData package) =>
        package.AppearCondition > AppearCondition.None && DataManager.Packageshop.GetDisplayStand(package.Id) is { } stand ? stand.EndDate : 0;

    /// <summary>When a pass ends, in Unix milliseconds. 0 when there is none to be had.</summary>
    public static long GetPassEnd(PackageShopData package)
    {
        if (package.PackageLayoutType == PackageLayoutType.SeasonPass)
        {
            // A row may hold for many seasons: then the one that runs ends earlier.
            return CurrSeasonPassData is { } season ? Math.Min((long)Util.ToUnixTimeSpan(season.EndDate).TotalMilliseconds, DataManager.Mission.SeasonPassInfo!.EndAt) : 0;
        }

        var row = MetaTableManager.EventRepository.Get(package.PackageLayoutReferenceId);
        return row == null ? 0 : DataManager.Event.GetEventInfo(row.EventType, row.GroupNum)?.EndAt ?? 0;
    }

    /// <summary>What is in a package. Bought and free diamonds are the same to the player.</summary>
    public static List<RewardListItem.RewardListItemData> GetProducts(PackageShopData package)
    {
        var cells = new List<RewardListItem.RewardListItemData>();
        RewardListItem.RewardListItemData? diamonds = null;
        foreach (var product in MetaTableManager.PackageProductRepository.GetSortByProductListId(package.ProductListId))
        {
            bool isDia = product.ProductId is InventoryDataManager.CashDiaId or InventoryDataManager.FreeDiaId;
            if (isDia && diamonds != null) diamonds.Amount += product.ProductAmount;
            else if (UIUtils.GetRewardData(product) is { } cell)
            {
                cell.IsOffered = true;
                cells.Add(cell);
                if (isDia) diamonds = cell;
            }
        }

        return cells;
    }

    private static int CountOf(PackageShopData package) => DataManager.Packageshop.GetDisplayStand(package.Id)?.PurchaseCount ?? 0;
}
