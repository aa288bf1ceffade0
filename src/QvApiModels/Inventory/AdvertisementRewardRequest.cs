namespace QvApiModels.Inventory;

/// <summary>The body of POST /inventory/advertisement/Reward.</summary>
public sealed class AdvertisementRewardRequest : ITransactional
{
    public long EndTime { get; set; }
    public string? TransactionId { get; set; }
}
