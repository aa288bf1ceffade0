namespace QvApiModels.Reward;

public sealed class BatchRewardResponse
{
    public string? TransactionId { get; set; }
    public List<BatchRewardUnit>? RewardUnits { get; set; }
}
