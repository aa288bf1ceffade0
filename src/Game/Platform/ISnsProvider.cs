namespace Game.Platform;

/// <summary>The game services of a provider: its own sign-in, and achievements.</summary>
public interface ISnsProvider
{
    void Login(Action<bool, string>? done);

    void ShowAchievementsUI();

    void DoAchievementReveal(string missionId, Action<bool>? done);

    void DoAchievementUnlock(string missionId, Action<bool>? done);

    void DoAchievementIncrement(string missionId, Action<bool>? done);
}
