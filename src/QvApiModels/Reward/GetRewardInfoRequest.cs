namespace QvApiModels.Reward;

public sealed class GetRewardInfoRequest
{
    [Required] public int RewardId { get; set; }
}
