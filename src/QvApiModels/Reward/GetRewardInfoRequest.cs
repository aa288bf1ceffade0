namespace QvApiModels.Reward;

/// <summary>Asks the reward service what a reward holds, without granting it.</summary>
public sealed class GetRewardInfoRequest
{
    [Required] public int RewardId { get; set; }
}
