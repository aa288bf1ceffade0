namespace QvApiModels.ChallengeTower;

/// <summary>The body of POST /challenge-tower/conquer/reward.</summary>
public sealed class ConquerRewardRequest : ITransactional
{
    public string? TransactionId { get; set; }
}
