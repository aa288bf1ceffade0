/*
 * Names the item to spend by slot and item id, with a count and a transaction id.
 */
namespace QvApiModels.FleaMarket;

/// <summary>The body of POST /flea-market/auto-collect/fast-item-use.</summary>
public sealed class ItemUseFastAutoCollectRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public long SlotId { get; set; }
    public int ItemId { get; set; }
    public int Count { get; set; }
}
