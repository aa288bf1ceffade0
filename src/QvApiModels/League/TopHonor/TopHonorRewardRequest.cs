namespace QvApiModels.League.TopHonor;

/// <summary>The body of POST /league/top-honor/reward/.</summary>
public sealed class TopHonorRewardRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public TopHonorReward TopHonorReward { get; set; }
}
