namespace QvApiModels.Logs.Mq.IngameVerifier;

/// <summary>A message of the verification service for the log queue.</summary>
public sealed class IngameVerifyLogRequest : BaseIngameVerifyLog
{
    public override int TypeCode => LogType.INGAME_VERIFIER_VERIFY_REQUEST;

    public int StageId { get; set; }
}
