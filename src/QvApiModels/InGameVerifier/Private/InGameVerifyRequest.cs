namespace QvApiModels.InGameVerifier.Private;

/// <summary>Sent to the verification service by another service.</summary>
public class InGameVerifyRequest
{
    public GameMode GameMode { get; set; }
    public InGameVerificationLog? Log { get; set; }
}
