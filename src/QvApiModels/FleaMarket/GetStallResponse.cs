namespace QvApiModels.FleaMarket;

/// <summary>The answer to GET /flea-market/stall/.</summary>
public sealed class GetStallResponse
{
    public Dictionary<int, Stall>? Stalls { get; set; }
    public Stall? MainStall { get; set; }
}
