using QvApiModels.Store;

namespace LocalServer.Store;

/// <summary>A player's dealings with the package shop. All maps are by package id.</summary>
internal sealed class PackageState
{
    private const int OrdersKept = 10;

    public Dictionary<int, PackageCount> Counts { get; set; } = [];

    /// <summary>When the offers that must be earned went on sale for this player.</summary>
    public Dictionary<int, long> OfferedAt { get; set; } = [];

    /// <summary>The packages that pay something every day.</summary>
    public Dictionary<int, PackageExpiry> Subscriptions { get; set; } = [];

    /// <summary>
    /// Purchases for money that were allowed and are not settled yet, the oldest first, with the product numbers that they will bring. There can
    /// be several of one package: paid, with the report still on its way, and ordered again.
    /// </summary>
    public Dictionary<int, List<List<int>>> Orders { get; set; } = [];

    public int CashPurchases { get; set; }
    public long WonSpent { get; set; }

    public void Order(int packageId, List<int> products)
    {
        if (!Orders.TryGetValue(packageId, out List<List<int>>? orders)) Orders[packageId] = orders = [];
        orders.Add(products);
        if (orders.Count > OrdersKept) orders.RemoveAt(0);
    }

    /// <summary>The order that a payment belongs to, which is then settled. Null when none was allowed.</summary>
    public List<int>? TakeOrder(int packageId, bool isLeftOver)
    {
        if (!Orders.TryGetValue(packageId, out List<List<int>>? orders)) return null;
        List<int> products = isLeftOver ? orders[0] : orders[^1];
        orders.Remove(products);
        if (orders.Count == 0) Orders.Remove(packageId);
        return products;
    }
}
