namespace QvApiModels.Reward;

/// <summary>What a reward would give.</summary>
public sealed class GetRewardInfoResponse
{
    public int RewardId { get; set; }
    public ProvideType ProvideType { get; set; }
    public List<Item>? Items { get; set; }
}
