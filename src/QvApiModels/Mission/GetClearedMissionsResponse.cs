namespace QvApiModels.Mission;

public sealed class GetClearedMissionsResponse
{
    public List<Mission>? Missions { get; set; }
}
