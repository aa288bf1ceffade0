namespace QvApiModels.Reward;

/// <summary>Who gets what in a batch.</summary>
public sealed class UserAndRewardId
{
    public long UserId { get; set; }
    public int RewardId { get; set; }
}
