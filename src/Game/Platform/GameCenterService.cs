/*
 * Stands in for GameCenter where its sign-in does not exist, so Login and whatever leads to it
 * only write to the log. Reveal and unlock still go to the AchievementBook, which also decides
 * IsLogin.
 */
using Game.Platform.StandIn;
using QvEngine;

namespace Game.Platform;

/// <summary>The game services of another platform. One cannot sign in to them from here.</summary>
public sealed class GameCenterService : ISnsProvider
{
    private readonly AchievementBook _book;

    internal GameCenterService(AchievementBook book) => _book = book;

    public bool IsLogin => _book.IsOpen;

    /// <summary>
    /// Returns without calling done, so nothing may wait for that callback.
    /// </summary>
    public void Login(Action<bool, string>? done) => Log.Error("Only iOS GameCenter Login()");

    public void ShowAchievementsUI() => Login(null);

    public void DoAchievementReveal(string missionId, Action<bool>? done) => _book.Report("DoAchievementReveal****Not Login", missionId, AchievementBook.Revealed, done);

    public void DoAchievementUnlock(string missionId, Action<bool>? done) => _book.Report("DoAchievementUnlock****Not Login", missionId, AchievementBook.Unlocked, done);

    public void DoAchievementIncrement(string missionId, Action<bool>? done) => Log.Warning("DoAchievementIncrement****Not Support In GameCenter");
}
