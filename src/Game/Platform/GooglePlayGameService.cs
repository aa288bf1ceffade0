/*
 * Offers sign-in and achievements on top of one AchievementBook, whose IsOpen is the only sign-in
 * state. Login opens the book, ShowAchievementsUI goes through Login first, and the achievement
 * calls go straight to Report without trying to sign in.
 */
using Game.Platform.StandIn;
using QvEngine;

namespace Game.Platform;

/// <summary>The game services of this platform.</summary>
public sealed class GooglePlayGameService : ISnsProvider
{
    private readonly AchievementBook _book;

    internal GooglePlayGameService(AchievementBook book) => _book = book;

    public bool IsLogin => _book.IsOpen;

    public void Login(Action<bool, string>? done)
    {
        // When the book is already open, done runs before Login returns; otherwise it runs when
        // Open reports back.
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

    public void DoAchievementReveal(string missionId, Action<bool>? done) => _book.Report("DoAchievementReveal****Not Login", missionId, AchievementBook.Revealed, done);

    public void DoAchievementUnlock(string missionId, Action<bool>? done)
    {
        Log.Info($"DoAchievementUnlock : missionId = {missionId}");
        _book.Report("DoAchievementUnlock****Not Login", missionId, AchievementBook.Unlocked, done);
    }

    /// <summary>
    /// Report takes the new total, not the step, so the present progress is read first: 4 becomes
    /// 5.
    /// </summary>
    public void DoAchievementIncrement(string missionId, Action<bool>? done) =>
        _book.Report("****DoAchievementIncrement() Not Login", missionId, _book.ProgressOf(missionId) + 1, done);
}
