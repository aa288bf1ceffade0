namespace QvApiModels.Logs.Mq.IngameVerifier;

/// <summary>A message of the verification service for the log queue.</summary>
public sealed class IngameVerifyResultLogRequest : BaseIngameVerifyLog
{
    public override int TypeCode => LogType.INGAME_VERIFIER_VERIFY_RESULT;

    public int StageId { get; set; }
    public string? VerifyResult { get; set; }
}
