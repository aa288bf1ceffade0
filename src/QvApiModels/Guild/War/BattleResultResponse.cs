/*
 * Reports the points and their total as separate numbers, so a reader need not add them up, beside
 * a reward list that may be null.
 */
using QvApiModels.Common;

namespace QvApiModels.Guild.War;

/// <summary>The answer to POST /guild/war/battle/result.</summary>
public sealed class BattleResultResponse
{
    public bool IsClear { get; set; }
    public long GuildId { get; set; }
    public long UserId { get; set; }
    public long Season { get; set; }
    public long VictoryPoints { get; set; }
    public long TotalVictoryPoints { get; set; }
    public List<RewardItem>? EventRewards { get; set; }
}
