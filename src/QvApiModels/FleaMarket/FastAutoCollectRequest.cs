namespace QvApiModels.FleaMarket;

/// <summary>The body of POST /flea-market/auto-collect/fast.</summary>
public sealed class FastAutoCollectRequest : ITransactional
{
    public string? TransactionId { get; set; }
}
