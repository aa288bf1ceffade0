using QvApiModels.Inventory.Private;

namespace QvApiModels.Logs.Mq;

/// <summary>A message of the inventory service for the log queue.</summary>
public sealed class InventoryUserLogRequest
{
    public long UserId { get; set; }
    public int Region { get; set; }
    public List<InventoryAccess>? Changed { get; set; }
    public int Reason { get; set; }
    public string? TraceId { get; set; }
    public string? LogTxId { get; set; }
    public long RequestedAt { get; set; }
}
