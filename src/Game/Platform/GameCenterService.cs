using QvEngine;

namespace Game.Platform;

/// <summary>The game services of another platform. Here they only say so.</summary>
public sealed class GameCenterService : ISnsProvider
{
    public bool IsLogin => false;

    public void Login(Action<bool, string>? done) => Log.Error("Only iOS GameCenter Login()");

    public void ShowAchievementsUI() => Login(null);

    public void DoAchievementReveal(string missionId, Action<bool>? done) => Refuse("DoAchievementReveal****Not Login", done);

    public void DoAchievementUnlock(string missionId, Action<bool>? done) => Refuse("DoAchievementUnlock****Not Login", done);

    public void DoAchievementIncrement(string missionId, Action<bool>? done) => Refuse("DoAchievementIncrement****Not Support In GameCenter", done);

    private static void Refuse(string warning, Action<bool>? done)
    {
        Log.Warning(warning);
        done?.Invoke(false);
    }
}
