namespace QvApiModels.InGameVerifier.Private;

/// <summary>Sent to the verification service by another service.</summary>
public sealed class SeedRequest
{
    public GameMode GameMode { get; set; }
}
