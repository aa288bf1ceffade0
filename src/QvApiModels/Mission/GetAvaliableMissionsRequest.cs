namespace QvApiModels.Mission;

/// <summary>Asks the mission service, from another service, which missions count a deed.</summary>
public sealed class GetAvaliableMissionsRequest
{
    public string? Service { get; set; }
    public string? Object { get; set; }
}
