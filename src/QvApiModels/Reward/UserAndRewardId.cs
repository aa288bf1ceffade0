namespace QvApiModels.Reward;

public sealed class UserAndRewardId
{
    public long UserId { get; set; }
    public int RewardId { get; set; }
}
