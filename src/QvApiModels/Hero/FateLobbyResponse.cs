namespace QvApiModels.Hero;

/// <summary>The answer to GET /hero/fate/.</summary>
public sealed class FateLobbyResponse
{
    public bool FateNotice { get; set; }
    public int RewardCount { get; set; }
}
