using QvApiModels.Common;

namespace QvApiModels.Store;

/// <summary>One offer on a shop's stand.</summary>
public sealed class Stock
{
    public int BundleId { get; set; }
    public int ProductSlot { get; set; }
    public TransactionItemType StockType { get; set; }
    public int ProductId { get; set; }

    /// <summary>The id of the goods, whatever their kind.</summary>
    public int GoodsCurrencyId { get; set; }

    public int GoodsAmount { get; set; }
    public int CurrencyId { get; set; }

    /// <summary>The price.</summary>
    public int CurrenyAmount { get; set; }
}
