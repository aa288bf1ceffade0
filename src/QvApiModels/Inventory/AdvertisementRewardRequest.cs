namespace QvApiModels.Inventory;

/// <summary>The body of POST /inventory/advertisement/Reward.</summary>
public sealed class AdvertisementRewardRequest : ITransactional
{
    /// <summary>Unix seconds.</summary>
    public long EndTime { get; set; }

    /// <summary>The id with which this advertisement was prepared.</summary>
    public string? TransactionId { get; set; }
}
