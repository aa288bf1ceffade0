namespace QvApiModels.Reward;

/// <summary>What a batch changed, player by player.</summary>
public sealed class BatchRewardResponse
{
    public string? TransactionId { get; set; }
    public List<BatchRewardUnit>? RewardUnits { get; set; }
}
