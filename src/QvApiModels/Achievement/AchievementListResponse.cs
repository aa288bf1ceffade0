namespace QvApiModels.Achievement;

/// <summary>The answer to GET /achievement/achievements.</summary>
public sealed class AchievementListResponse
{
    public List<Achievement>? Achievements { get; set; }
}
