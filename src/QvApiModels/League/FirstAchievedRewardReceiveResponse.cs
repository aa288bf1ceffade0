using QvApiModels.Common;
using QvApiModels.Member;

namespace QvApiModels.League;

/// <summary>The answer to POST /league/first-achieved/win/reward/receive.</summary>
public sealed class FirstAchievedRewardReceiveResponse
{
    public int FirstAchievedDataId { get; set; }
    public List<RewardItem>? RewardAcquires { get; set; }

    /// <summary>What a level-up of the player gave, if this reward caused one.</summary>
    public List<RewardItem>? LevelUpAcquires { get; set; }

    public List<ItemCapacity>? ApCapacities { get; set; }
    public ExpAccess? ExpChanged { get; set; }
}
