namespace QvApiModels.Logs.Mq.Store;

/// <summary>A message of the store service for the log queue.</summary>
public sealed class PurchaseSuccessLogRequest : BaseStoreLog
{
    public override int TypeCode => LogType.PURCHASE_DONE;

    public int ShopId { get; set; }
    public int ProvideType { get; set; }
}
