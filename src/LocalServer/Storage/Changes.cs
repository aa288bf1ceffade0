namespace LocalServer.Storage;

/// <summary>All that one call writes. It goes into the file as one transaction.</summary>
internal sealed class Changes
{
    /// <summary>A document without JSON is removed.</summary>
    public List<(string Kind, string Key, byte[]? Json)> Documents { get; } = [];

    public List<LedgerLine> Ledger { get; } = [];

    public List<KeptAnswer> Answers { get; } = [];

    /// <summary>For what somebody else holds done from then on, such as a payment: it waits until the disk has it, so that no power cut takes it back.</summary>
    public bool MustBeOnDisk { get; set; }

    /// <summary>An answer alone is not worth keeping: where nothing changed, a repeat may simply be answered anew.</summary>
    public bool IsEmpty => Documents.Count == 0 && Ledger.Count == 0;
}
