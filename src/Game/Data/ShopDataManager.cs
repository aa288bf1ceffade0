using QvApiModels.Store;
using TableShopType = QvMetaTable.Defines.ShopType;

namespace Game.Data;

/// <summary>The shelves of the town's shops.</summary>
public sealed partial class ShopDataManager : FeatureData
{
    private readonly Dictionary<ShopType, ShopData> _shopDatas = [];

    /// <summary>The shop that the player looks at.</summary>
    public ShopType CurrentShopType { get; set; }

    public List<Stock>? ShopStocks => GetStocks(CurrentShopType);

    /// <summary>When its shelves are filled anew, in Unix milliseconds.</summary>
    public long NextAt => GetShopData(CurrentShopType)?.NextAutoRefreshAt ?? 0;

    public int RenewCount => GetShopData(CurrentShopType)?.RenewCount ?? 0;

    public int RenewMaxCount => GetShopData(CurrentShopType)?.RenewMaxCount ?? 0;

    public void SetDisplayStand(DisplayStand stand)
    {
        CurrentShopType = stand.ShopType;
        int mostRenewals = Tables.ShopRepository.Get((TableShopType)stand.ShopType)?.RenewMaxCount ?? 0;
        _shopDatas[stand.ShopType] = new ShopData(stand.ShopType, stand.Stocks ?? [], stand.NextAutoRefreshAt, stand.RenewCount, mostRenewals);
    }

    public void SetDisplayStands(List<DisplayStand>? stands)
    {
        foreach (var stand in stands ?? []) SetDisplayStand(stand);
    }

    public ShopData? GetShopData(ShopType type) => _shopDatas.GetValueOrDefault(type);

    public List<Stock>? GetStocks(ShopType type) => GetShopData(type)?.ShopStocks;

    public Stock? GetStock(ShopType type, int index) => GetStocks(type)?.ElementAtOrDefault(index);

    /// <summary>Fills the shelves of a shop that is known already.</summary>
    public void SetStocks(ShopType type, List<Stock> stocks) => _shopDatas[type] = _shopDatas[type] with { ShopStocks = stocks };

    public void SetStock(ShopType type, int index, Stock stock) => _shopDatas[type].ShopStocks[index] = stock;

    /// <summary>Puts what a purchase has left in the place of what was bought. False when something else stands there by now.</summary>
    public bool RefreshShopItem(PurchaseResponse response, int index)
    {
        if (response.Stock is not { } stock || GetStock(response.ShopType, index)?.GoodsCurrencyId != stock.GoodsCurrencyId) return false;
        SetStock(response.ShopType, index, stock);
        return true;
    }

    /// <param name="NextAutoRefreshAt">Unix milliseconds.</param>
    /// <param name="RenewCount">How often the player has had the shelves filled anew.</param>
    public sealed record ShopData(ShopType ShopType, List<Stock> ShopStocks, long NextAutoRefreshAt, int RenewCount, int RenewMaxCount);
}
