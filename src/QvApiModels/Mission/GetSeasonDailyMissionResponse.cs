namespace QvApiModels.Mission;

/// <summary>The answer to GET /mission/season-pass/mission/daily.</summary>
public sealed class GetSeasonDailyMissionResponse
{
    public List<Mission>? Missions { get; set; }
}
