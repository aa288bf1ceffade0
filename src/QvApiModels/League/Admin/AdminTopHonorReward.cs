namespace QvApiModels.League.Admin;

/// <summary>Travels in <see cref="TopHonorRewardsResponse"/>.</summary>
public sealed class AdminTopHonorReward
{
    public long UserId { get; set; }
    public long Season { get; set; }
    public int RewardType { get; set; }
    public int RewardGroupId { get; set; }
    public int RewardId { get; set; }
    public bool Rewarded { get; set; }
    public bool RewardAble { get; set; }
    public long RequestAt { get; set; }
    public long CreatedAt { get; set; }
}
