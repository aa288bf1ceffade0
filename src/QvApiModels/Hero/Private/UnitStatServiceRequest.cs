namespace QvApiModels.Hero.Private;

/// <summary>Sent to the hero service by another service.</summary>
public sealed class UnitStatServiceRequest
{
    public int MetaVersion { get; set; }
    public UnitStatRequest.UnitStatRequestUnit[]? Units { get; set; }
}
