namespace QvApiModels.Guild;

/// <summary>The body of POST /guild/attendance/reward.</summary>
public sealed class AttendanceRewardRequest : ITransactional
{
    public string? TransactionId { get; set; }
}
