namespace QvApiModels.InGameVerifier.Private;

/// <summary>Sent to the verification service by another service.</summary>
public sealed class GuildAttendanceInGameVerifyRequest : InGameVerifyRequest, ITransactional
{
    [Required] public string? TransactionId { get; set; }
    [Required] public int InitRemainCount { get; set; }
}
