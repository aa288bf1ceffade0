namespace QvApiModels.Mission;

/// <summary>The missions that count a deed.</summary>
public sealed class GetAvaliableMissionsResponse
{
    public List<Mission>? Missions { get; set; }
}
