namespace QvApiModels.Common;

/// <summary>A limit that a level-up of the player raised.</summary>
public sealed class ItemCapacity
{
    public TransactionItemType Type { get; set; }
    public int MetaId { get; set; }
    public long PrevCapacity { get; set; }
    public long CurrentCapacity { get; set; }
}
