namespace QvApiModels.Achievement;

/// <summary>What the lobby needs for the achievements' red dot.</summary>
public sealed class AchievementSummary
{
    public int RewardStandbyCount { get; set; }
}
