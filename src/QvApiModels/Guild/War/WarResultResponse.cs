/*
 * Combines the outcome, both sides and a ranking with two forms of reward: ids per member in
 * ResultRewardIds, and items in Acquires.
 */
using QvApiModels.Common;

namespace QvApiModels.Guild.War;

/// <summary>The answer to POST /guild/war/result.</summary>
public sealed class WarResultResponse
{
    public bool Victory { get; set; }
    public WarGuildInfo? PlayerWarGuildInfo { get; set; }
    public WarGuildInfo? OpponentWarGuildInfo { get; set; }
    public List<Rank>? VictoryPointRanks { get; set; }
    public List<WarResultReward>? ResultRewardIds { get; set; }
    public Rank? MyRank { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
