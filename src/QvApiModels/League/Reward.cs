using QvApiModels.Common;

namespace QvApiModels.League;

/// <summary>What a promotion, a win or a season gave and took.</summary>
public sealed class Reward
{
    public RewardType Type { get; set; }
    public LeagueType LeagueType { get; set; }
    public List<RewardItem>? Acquires { get; set; }
    public List<RewardItem>? Consumes { get; set; }

    /// <summary>The occasion of a reward. In a path the name is used.</summary>
    public enum RewardType
    {
        PROMOTION = 0,
        SEASON = 1,
        WINNER = 2,
        CHAMPION = 3,
    }
}
