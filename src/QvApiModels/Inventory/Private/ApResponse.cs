namespace QvApiModels.Inventory.Private;

/// <summary>The inventory service's answer to another service.</summary>
public class ApResponse
{
    public int ApCurrencyId { get; set; }
    public int OriginalApCount { get; set; }
    public int NewApCount { get; set; }
    public DateTime LastReplenishTime { get; set; }
    public long CurrentInterval { get; set; }
    public long NextInterval { get; set; }
}
