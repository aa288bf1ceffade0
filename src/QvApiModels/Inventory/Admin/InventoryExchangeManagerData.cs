/*
 * Describes one exchange: ExchangeType and ExchangeMetaId are read together to tell the item, and
 * ExchangeCount gives the amount.
 */
using QvApiModels.Common;

namespace QvApiModels.Inventory.Admin;

/// <summary>Travels in <see cref="InventoryExchangeManager"/>.</summary>
public sealed class InventoryExchangeManagerData
{
    public int MetaId { get; set; }
    public TransactionItemType ExchangeType { get; set; }
    public int ExchangeMetaId { get; set; }
    public long ExchangeCount { get; set; }
}
