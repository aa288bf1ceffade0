namespace QvApiModels.Achievement;

public sealed class AchievementSummary
{
    public int RewardStandbyCount { get; set; }
}
