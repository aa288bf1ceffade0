using System.Globalization;
using Game.Platform.StandIn;

namespace Game.Platform;

/// <content>Crash reports: who the player is, what happened before, and states that should not occur.</content>
public sealed partial class PlatformService
{
    /// <summary>Who plays what, as the game has told it after the login.</summary>
    private string _memberId = "";
    private string _version = "";
    private string _nickname = "";

    public void SetCrashlyticsIdentifier(string identifier) => CrashReporter.UserId = _memberId = identifier;

    public void SetCrashlyticsInfo(string version, string server, string userId, string nickName, int level)
    {
        _version = version;
        CrashReporter.SetCustomKey("Version", version);
        CrashReporter.SetCustomKey("Server", server);
        CrashReporter.SetCustomKey("UserId", userId);
        CrashReporter.SetCustomKey("Platform", "Android");
        SetCrashlyticsNickname(nickName);
        SetCrashlyticsUserLevel(level);
    }

    public void SetCrashlyticsNickname(string nickName) => CrashReporter.SetCustomKey("Nickname", _nickname = nickName);

    public void SetCrashlyticsUserLevel(int level) => CrashReporter.SetCustomKey("UserLevel", level.ToString(CultureInfo.InvariantCulture));

    /// <summary>Reports something that should not happen, though the game goes on.</summary>
    public void CrashlyticsLogException(string message) => CrashReporter.Report("exception", message);

    /// <summary>Leaves a trace for the next report.</summary>
    public void CrashlyticsLog(string message) => CrashReporter.Log(message);

    private void InitializeCrashlytics()
    {
        CrashReporter.Watch();
        AnalyticsEventAppStart();
    }
}
