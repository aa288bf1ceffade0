namespace QvApiModels.Mission;

/// <summary>The body of POST /mission/season-pass/reward/receive.</summary>
public sealed class ReceiveSeasonPassRewardRequest : ITransactional
{
    [Required] public string? TransactionId { get; set; }

    /// <summary>Take all that is due, not only the one that is named.</summary>
    [Required] public bool GetAll { get; set; }

    public int? PointStep { get; set; }
}
