namespace LocalServer.Storage;

/// <summary>All that one call writes. It goes into the file as one transaction.</summary>
internal sealed class Changes
{
    /// <summary>A document without JSON is removed.</summary>
    public List<(string Kind, string Key, byte[]? Json)> Documents { get; } = [];

    public List<LedgerLine> Ledger { get; } = [];

    public KeptAnswer? Answer { get; set; }

    public bool IsEmpty => Documents.Count == 0 && Ledger.Count == 0 && Answer == null;
}
