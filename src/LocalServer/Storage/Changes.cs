namespace LocalServer.Storage;

/// <summary>All that one call writes. It goes into the file as one transaction.</summary>
internal sealed class Changes
{
    /// <summary>A document without JSON is removed.</summary>
    public List<(string Kind, string Key, byte[]? Json)> Documents { get; } = [];

    public List<LedgerLine> Ledger { get; } = [];

    public List<KeptAnswer> Answers { get; } = [];

    /// <summary>An answer alone is not worth keeping: where nothing changed, a repeat may simply be answered anew.</summary>
    public bool IsEmpty => Documents.Count == 0 && Ledger.Count == 0;
}
