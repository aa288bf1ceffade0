using Game.Platform.Bridge;
using QvEngine;
using QvEngine.Storage;

namespace Game.Platform.StandIn;

/// <summary>Stands in for the platform's game services: a list of achievements in a file of the player.</summary>
internal sealed class AchievementBook
{
    public const int Unlocked = 100;

    private readonly KeptFile<Dictionary<string, int>> _file = new(
        "achievements.json", static text => (Dictionary<string, int>)JSON.FromJson(text, typeof(Dictionary<string, int>)), static progress => JSON.ToJson(progress));

    public bool IsOpen { get; private set; }

    private Dictionary<string, int> Progress => _file.Value;

    /// <summary>Before anybody asks for an achievement. A damaged file is noticed here.</summary>
    public void Read() => _ = Progress;

    public void Open(Action<bool> done)
    {
        IsOpen = true;
        MainThread.Run(() => done(true));
    }

    /// <summary>Progress only grows.</summary>
    public void Report(string achievement, int progress, Action<bool>? done)
    {
        int old = Progress.GetValueOrDefault(achievement, -1);
        if (IsOpen && progress > old)
        {
            Progress[achievement] = progress;
            _file.Save();
        }

        MainThread.Run(() => done?.Invoke(IsOpen));
    }

    public int ProgressOf(string achievement) => Progress.GetValueOrDefault(achievement);

    public void Show() => PlatformSheet.Open(
        "Platform/Page",
        sheet => sheet.Say("Platform_Achievements_Title", "Platform_Achievements_Text", Progress.Count(static entry => entry.Value >= Unlocked)),
        static _ => { });
}
