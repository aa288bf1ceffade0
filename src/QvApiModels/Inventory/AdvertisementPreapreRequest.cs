namespace QvApiModels.Inventory;

/// <summary>The body of POST /inventory/advertisement/Prepare.</summary>
public sealed class AdvertisementPreapreRequest : ITransactional
{
    public long StartTime { get; set; }
    public string? TransactionId { get; set; }
}
