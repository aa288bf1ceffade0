using QvApiModels.Common;

namespace QvApiModels.League;

/// <summary>The answer to POST /league/v2/match-make.</summary>
public sealed class MatchMakeResponse
{
    public List<Opponent>? Opponents { get; set; }
    public List<RewardItem>? Consumes { get; set; }
}
