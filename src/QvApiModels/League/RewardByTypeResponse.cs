using QvApiModels.Common;

namespace QvApiModels.League;

/// <summary>The answer to GET /league/v2/reward/{0}.</summary>
public sealed class RewardByTypeResponse
{
    /// <summary>By the name of a <see cref="LeagueType"/>.</summary>
    public Dictionary<string, List<RewardItem>>? LeagueTypeToRewards { get; set; }
}
