namespace LocalServer.Store;

/// <summary>A purchase for money that was allowed.</summary>
internal sealed class PackageOrder
{
    /// <summary>When, by the machine's clock: the store's receipts go by it too. The game's may be ahead. 0: not known.</summary>
    public long MachineMs { get; set; }

    /// <summary>The product numbers that it will bring.</summary>
    public List<int> Products { get; set; } = [];
}
