using Game.Platform.Bridge;
using QvEngine;
using QvEngine.Storage;

namespace Game.Platform.StandIn;

/// <summary>Stands in for the platform's game services: a list of achievements in a file of the player.</summary>
internal sealed class AchievementBook
{
    public const int Unlocked = 100;

    private const string FileName = "achievements.json";

    private Dictionary<string, int> _progress = [];

    public bool IsOpen { get; private set; }

    public void Open(Action<bool> done)
    {
        _progress = PlayerFiles.Read(FileName, static text => (Dictionary<string, int>)JSON.FromJson(text, typeof(Dictionary<string, int>))) ?? [];
        IsOpen = true;
        MainThread.Run(() => done(true));
    }

    /// <summary>Progress only grows.</summary>
    public void Report(string achievement, int progress, Action<bool>? done)
    {
        int old = _progress.GetValueOrDefault(achievement, -1);
        if (IsOpen && progress > old)
        {
            _progress[achievement] = progress;
            PlayerFiles.Write(FileName, JSON.ToJson(_progress));
        }

        MainThread.Run(() => done?.Invoke(IsOpen));
    }

    public int ProgressOf(string achievement) => _progress.GetValueOrDefault(achievement);

    public void Show() => PlatformSheet.Open(
        "Platform/Page",
        sheet => sheet.Say("Platform_Achievements_Title", "Platform_Achievements_Text", _progress.Count(static entry => entry.Value >= Unlocked)),
        static _ => { });
}
