namespace QvApiModels.Reward;

public sealed class GetRewardInfosResponse
{
    public List<Reward>? Rewards { get; set; }

    public struct Reward
    {
        public int RewardId { get; set; }
        public ProvideType ProvideType { get; set; }
        public List<Item>? Items { get; set; }
    }
}
