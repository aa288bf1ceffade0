namespace QvApiModels.Mission;

public sealed class GetClearedMissionsRequest
{
    public string? Service { get; set; }
    public string? Object { get; set; }
}
