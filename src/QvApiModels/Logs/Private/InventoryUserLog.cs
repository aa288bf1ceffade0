/*
 * Records one inventory change as pairs of old and new values: item, count, capacity and interval.
 */
using QvApiModels.Common;

namespace QvApiModels.Logs.Private;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class InventoryUserLog
{
    public long PKey { get; set; }
    public long UserId { get; set; }
    public string? LogTxId { get; set; }
    public string? TransactionId { get; set; }
    public short Reason { get; set; }
    public TransactionItemType ItemType { get; set; }
    public long SlotId { get; set; }
    public int OriginalMetaId { get; set; }
    public int MetaId { get; set; }
    /// <summary>
    /// No difference is stored; subtract this from NowCount, so 5 before and 3 now gives -2.
    /// </summary>
    public long OriginalCount { get; set; }
    public long NowCount { get; set; }
    public long PrevCapacity { get; set; }
    public long CurrentCapacity { get; set; }
    /// <summary>
    /// Not nullable, so a row that never sets it holds the DateTimeOffset default, not null.
    /// </summary>
    public DateTimeOffset LastReplenishedAt { get; set; }
    public long CurrentInterval { get; set; }
    public long NextInterval { get; set; }
    public DateTimeOffset LogFiredAt { get; set; }
    public DateTimeOffset CreatedAt { get; set; }
}
