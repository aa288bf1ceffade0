namespace LocalServer.Store;

/// <summary>What a shop offers one player until it is filled anew.</summary>
internal sealed class Stand
{
    public long EndsAt { get; set; }

    /// <summary>How often the player has paid for other goods in this time.</summary>
    public int RenewCount { get; set; }

    public int BundleId { get; set; }
    public List<Shelf> Shelves { get; set; } = [];
}
