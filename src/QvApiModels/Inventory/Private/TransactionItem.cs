using QvApiModels.Common;

namespace QvApiModels.Inventory.Private;

/// <summary>Something that a transaction is to take or give.</summary>
public sealed class TransactionItem
{
    public TransactionItemType Type { get; set; }
    public int Id { get; set; }
    public long Count { get; set; }

    public static TransactionItem Create(TransactionItemType type, int id, long count) =>
        new() { Type = type, Id = id, Count = count };

    public override string ToString() => TextForm.WithCommas(this);
}
