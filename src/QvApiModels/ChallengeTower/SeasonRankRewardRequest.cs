namespace QvApiModels.ChallengeTower;

/// <summary>The body of POST /challenge-tower/stage/ranks/season-reward.</summary>
public sealed class SeasonRankRewardRequest : ITransactional
{
    public string? TransactionId { get; set; }
}
