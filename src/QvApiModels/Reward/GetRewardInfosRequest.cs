namespace QvApiModels.Reward;

public sealed class GetRewardInfosRequest
{
    [Required] public List<int>? RewardIds { get; set; }
}
