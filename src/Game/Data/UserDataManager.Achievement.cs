using QvApiModels.Achievement;

namespace Game.Data;

/// <content>Lasting goals.</content>
public sealed partial class UserDataManager
{
    /// <summary>Those that are achieved come first, then those that are furthest.</summary>
    public List<Achievement> Achievements { get; private set; } = [];

    public bool IsAchievementReward => Achievements.Exists(static achievement => achievement.Achieved);

    public void OnReqGetAchievementList(Action? done) => Network.Mission.GetAchievementListAsync(answer =>
    {
        SetAchievements(answer.Achievements);
        done?.Invoke();
    });

    public void SetAchievements(List<Achievement>? achievements) =>
        Achievements = [.. (achievements ?? []).OrderByDescending(static achievement => achievement.Achieved).ThenByDescending(static achievement => achievement.AccCount)];
}
