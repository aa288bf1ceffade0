namespace QvApiModels.FleaMarket;

/// <summary>The answer to GET /flea-market/auto-collect/.</summary>
public sealed class AutoCollectResponse
{
    public AutoCollection? CurrentAutoCollection { get; set; }
}
