namespace QvApiModels.Reward;

/// <summary>What several rewards would give.</summary>
public sealed class GetRewardInfosResponse
{
    public List<Reward>? Rewards { get; set; }

    /// <summary>What one of them would give.</summary>
    public struct Reward
    {
        public int RewardId { get; set; }
        public ProvideType ProvideType { get; set; }
        public List<Item>? Items { get; set; }
    }
}
