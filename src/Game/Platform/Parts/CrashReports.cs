using System.Globalization;
using Game.Platform.StandIn;

namespace Game.Platform.Parts;

/// <summary>Crash reports: who the player is, what happened before, and states that should not occur.</summary>
internal sealed class CrashReports
{
    // Who plays what, as the game has told it after the login.
    public string MemberId { get; private set; } = "";

    public string Version { get; private set; } = "";

    public string Nickname { get; private set; } = "";

    public void Watch() => CrashReporter.Watch();

    public void SetCrashlyticsIdentifier(string identifier) => CrashReporter.UserId = MemberId = identifier;

    public void SetCrashlyticsInfo(string version, string server, string userId, string nickName, int level)
    {
        Version = version;
        CrashReporter.SetCustomKey("Version", version);
        CrashReporter.SetCustomKey("Server", server);
        CrashReporter.SetCustomKey("UserId", userId);
        CrashReporter.SetCustomKey("Platform", "Android");
        SetCrashlyticsNickname(nickName);
        SetCrashlyticsUserLevel(level);
    }

    public void SetCrashlyticsNickname(string nickName) => CrashReporter.SetCustomKey("Nickname", Nickname = nickName);

    public void SetCrashlyticsUserLevel(int level) => CrashReporter.SetCustomKey("UserLevel", level.ToString(CultureInfo.InvariantCulture));

    /// <summary>Reports something that should not happen, though the game goes on.</summary>
    public void CrashlyticsLogException(string message) => CrashReporter.Report("exception", message);

    /// <summary>Leaves a trace for the next report.</summary>
    public void CrashlyticsLog(string message) => CrashReporter.Log(message);
}
