namespace QvApiModels.Mission;

public sealed class GetAvaliableMissionsResponse
{
    public List<Mission>? Missions { get; set; }
}
