namespace QvApiModels.Hero;

/// <summary>The body of POST /hero/first-growth-reward.</summary>
public sealed class HeroFirstGrowthRewardRequest : ITransactional
{
    [Required] public int GrowthScore { get; set; }
    [Required] public string? TransactionId { get; set; }
}
