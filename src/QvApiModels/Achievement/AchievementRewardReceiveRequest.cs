namespace QvApiModels.Achievement;

/// <summary>The body of POST /achievement/reward/receive.</summary>
public sealed class AchievementRewardReceiveRequest : ITransactional
{
    [Required] public int Id { get; set; }
    [Required] public string? TransactionId { get; set; }
}
