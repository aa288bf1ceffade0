namespace QvApiModels.Reward;

/// <summary>As <see cref="GetRewardInfoRequest"/>, for several rewards.</summary>
public sealed class GetRewardInfosRequest
{
    [Required] public List<int>? RewardIds { get; set; }
}
