namespace QvApiModels.Mission;

/// <summary>The answer to GET /mission/season-pass/mission.</summary>
public sealed class GetSeasonMissionResponse
{
    public List<Mission>? Missions { get; set; }
}
