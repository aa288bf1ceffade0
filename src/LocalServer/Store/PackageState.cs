using QvApiModels.Store;

namespace LocalServer.Store;

/// <summary>A player's dealings with the package shop. All maps are by package id.</summary>
internal sealed class PackageState
{
    public Dictionary<int, PackageCount> Counts { get; set; } = [];

    /// <summary>When the offers that must be earned went on sale for this player.</summary>
    public Dictionary<int, long> OfferedAt { get; set; } = [];

    /// <summary>The packages that pay something every day.</summary>
    public Dictionary<int, PackageExpiry> Subscriptions { get; set; } = [];

    /// <summary>Purchases for money that were allowed and are not paid yet, with the product numbers that they will bring.</summary>
    public Dictionary<int, List<int>> Orders { get; set; } = [];

    public int CashPurchases { get; set; }
    public long WonSpent { get; set; }
}
