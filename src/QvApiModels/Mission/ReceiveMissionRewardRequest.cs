namespace QvApiModels.Mission;

/// <summary>The body of POST /mission/season-pass/reward/receive/mission and POST /mission/season-pass/reward/receive/mission/daily.</summary>
public sealed class ReceiveMissionRewardRequest : ITransactional
{
    [Required] public string? TransactionId { get; set; }

    /// <summary>Take all that is due, not only the one that is named.</summary>
    [Required] public bool GetAll { get; set; }

    public long? MissionId { get; set; }
}
