using QvApiModels.Common;

namespace QvApiModels.League;

public sealed class Reward
{
    public RewardType Type { get; set; }
    public LeagueType LeagueType { get; set; }
    public List<RewardItem>? Acquires { get; set; }
    public List<RewardItem>? Consumes { get; set; }

    public enum RewardType
    {
        PROMOTION = 0,
        SEASON = 1,
        WINNER = 2,
        CHAMPION = 3,
    }
}
