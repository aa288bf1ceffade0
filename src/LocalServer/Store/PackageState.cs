namespace LocalServer.Store;

/// <summary>A player's dealings with the package shop. All maps are by package id.</summary>
internal sealed class PackageState
{
    private const int OrdersKept = 10;

    public Dictionary<int, PackageCount> Counts { get; set; } = [];

    /// <summary>When the offers that must be earned went on sale for this player.</summary>
    public Dictionary<int, long> OfferedAt { get; set; } = [];

    /// <summary>The packages that pay something every day.</summary>
    public Dictionary<int, Subscription> Subscriptions { get; set; } = [];

    /// <summary>
    /// Purchases for money that were allowed and are not settled yet, the oldest first. There can be several of one package: called off in the store,
    /// or paid, with the report still on its way, and ordered again.
    /// </summary>
    public Dictionary<int, List<PackageOrder>> Orders { get; set; } = [];

    public int CashPurchases { get; set; }
    public long WonSpent { get; set; }

    public void Order(int packageId, PackageOrder order)
    {
        if (!Orders.TryGetValue(packageId, out List<PackageOrder>? orders)) Orders[packageId] = orders = [];
        orders.Add(order);
        if (orders.Count > OrdersKept) orders.RemoveAt(0);
    }

    /// <summary>The order that a payment belongs to, which is then settled: the last one before it. Null when none was allowed.</summary>
    public PackageOrder? TakeOrder(int packageId, long paidAt)
    {
        if (!Orders.TryGetValue(packageId, out List<PackageOrder>? orders)) return null;
        PackageOrder order = orders.FindLast(order => order.MachineMs <= paidAt) ?? orders[^1];
        orders.Remove(order);
        if (orders.Count == 0) Orders.Remove(packageId);
        return order;
    }
}
