namespace QvApiModels.Mission;

public sealed class GetAvaliableMissionsRequest
{
    public string? Service { get; set; }
    public string? Object { get; set; }
}
