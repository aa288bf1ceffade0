namespace QvApiModels.Common;

public sealed class ItemCapacity
{
    public TransactionItemType Type { get; set; }
    public int MetaId { get; set; }
    public long PrevCapacity { get; set; }
    public long CurrentCapacity { get; set; }
}
