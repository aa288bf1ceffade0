namespace QvApiModels.Hero;

/// <summary>The answer to POST /hero/fate/get-bufflist.</summary>
public sealed class FateBuffsResponse
{
    public List<FateBuffResponse>? FateBuffs { get; set; }
}
