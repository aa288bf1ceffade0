namespace QvApiModels.Inventory;

/// <summary>The body of POST /inventory/advertisement/Prepare.</summary>
public sealed class AdvertisementPreapreRequest : ITransactional
{
    /// <summary>Unix seconds.</summary>
    public long StartTime { get; set; }

    public string? TransactionId { get; set; }
}
