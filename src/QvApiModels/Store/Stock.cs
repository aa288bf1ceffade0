using QvApiModels.Common;

namespace QvApiModels.Store;

public sealed class Stock
{
    public int BundleId { get; set; }
    public int ProductSlot { get; set; }
    public TransactionItemType StockType { get; set; }
    public int ProductId { get; set; }
    public int GoodsCurrencyId { get; set; }
    public int GoodsAmount { get; set; }
    public int CurrencyId { get; set; }
    public int CurrenyAmount { get; set; }
}
