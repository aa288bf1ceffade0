using Game.Platform.StandIn;
using QvEngine;

namespace Game.Platform;

/// <summary>The game services of this platform.</summary>
public sealed class GooglePlayGameService : ISnsProvider
{
    private readonly AchievementBook _book = new();

    public bool IsLogin => _book.IsOpen;

    public void Initialize() => _book.Read();

    public void Login(Action<bool, string>? done)
    {
        if (IsLogin)
        {
            Log.Warning("PLAYGAME Login (Already Login)");
            done?.Invoke(true, "PLAYGAME Login (Already Login");
            return;
        }

        _book.Open(success =>
        {
            Log.Info(success ? "PLAYGAME Authenticate Succeed" : "PLAYGAME Authenticate Failed");
            done?.Invoke(success, "");
        });
    }

    public void ShowAchievementsUI() => Login((success, _) =>
    {
        if (success) _book.Show();
        else Log.Error("ShowAchievementsUI****Fail");
    });

    public void DoAchievementReveal(string missionId, Action<bool>? done) => Report("DoAchievementReveal****Not Login", missionId, 0, done);

    public void DoAchievementUnlock(string missionId, Action<bool>? done)
    {
        Log.Info($"DoAchievementUnlock : missionId = {missionId}");
        Report("DoAchievementUnlock****Not Login", missionId, AchievementBook.Unlocked, done);
    }

    public void DoAchievementIncrement(string missionId, Action<bool>? done) => Report("****DoAchievementIncrement() Not Login", missionId, _book.ProgressOf(missionId) + 1, done);

    private void Report(string warning, string missionId, int progress, Action<bool>? done)
    {
        if (!IsLogin) Log.Warning(warning);
        _book.Report(missionId, progress, done);
    }
}
