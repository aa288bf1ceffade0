namespace QvApiModels.InGameVerifier.Private;

/// <summary>The verification service's answer to another service.</summary>
public class InGameVerifyResponse
{
    public bool Verified { get; set; }
}
