namespace QvApiModels.Reward;

public sealed class GetRewardInfoResponse
{
    public int RewardId { get; set; }
    public ProvideType ProvideType { get; set; }
    public List<Item>? Items { get; set; }
}
