namespace QvApiModels.InGameVerifier.Private;

/// <summary>The verification service's answer to another service.</summary>
public sealed class SeedResponse
{
    public uint Seed { get; set; }
}
