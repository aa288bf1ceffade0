namespace QvApiModels.Mission;

/// <summary>Asks the mission service, from another service, which missions about a deed are done.</summary>
public sealed class GetClearedMissionsRequest
{
    public string? Service { get; set; }
    public string? Object { get; set; }
}
