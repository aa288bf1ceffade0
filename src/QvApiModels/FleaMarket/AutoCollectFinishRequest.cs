namespace QvApiModels.FleaMarket;

/// <summary>The body of POST /flea-market/auto-collect/finish.</summary>
public sealed class AutoCollectFinishRequest : ITransactional
{
    public string? TransactionId { get; set; }
}
