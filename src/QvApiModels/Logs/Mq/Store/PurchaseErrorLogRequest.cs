namespace QvApiModels.Logs.Mq.Store;

/// <summary>A message of the store service for the log queue.</summary>
public sealed class PurchaseErrorLogRequest : BaseStoreLog
{
    public override int TypeCode => LogType.PURCHASE_ERROR;

    public int ShopId { get; set; }
    public int FailPoint { get; set; }
    public int ErrorCode { get; set; }
}
