namespace QvApiModels.FleaMarket;

/// <summary>The answer to POST /flea-market/stall/{0}/main-stall.</summary>
public sealed class SetMainStallResponse
{
    public Stall? MainStall { get; set; }
}
