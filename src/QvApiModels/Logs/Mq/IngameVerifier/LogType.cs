namespace QvApiModels.Logs.Mq.IngameVerifier;

/// <summary>The type codes of the verification service's log messages.</summary>
public static class LogType
{
    public const int INGAME_VERIFIER_VERIFY_REQUEST = 1;
    public const int INGAME_VERIFIER_VERIFY_RESULT = 2;
}
