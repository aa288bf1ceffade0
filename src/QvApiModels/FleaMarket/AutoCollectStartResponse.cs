namespace QvApiModels.FleaMarket;

/// <summary>The answer to POST /flea-market/auto-collect/start.</summary>
public sealed class AutoCollectStartResponse
{
    public AutoCollection? CurrentAutoCollection { get; set; }
}
