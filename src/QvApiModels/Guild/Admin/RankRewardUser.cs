/*
 * Pairs a user with a reward's data id and a flag for rewarded.
 */
namespace QvApiModels.Guild.Admin;

/// <summary>Travels in <see cref="RankRewardInfoResponse"/>.</summary>
public sealed class RankRewardUser
{
    public long UserId { get; set; }
    public bool Rewarded { get; set; }
    public long RewardDataId { get; set; }
}
