namespace QvApiModels.Mission;

/// <summary>The finished missions about a deed.</summary>
public sealed class GetClearedMissionsResponse
{
    public List<Mission>? Missions { get; set; }
}
