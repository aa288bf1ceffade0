using Game.Platform.Bridge;
using QvEngine;
using QvEngine.Storage;

namespace Game.Platform.StandIn;

/// <summary>Stands in for the platform's game services: a list of achievements for each who plays on this computer.</summary>
internal sealed class AchievementBook
{
    public const int Revealed = 0, Unlocked = 100;

    private readonly KeptFile<Dictionary<string, int>> _file = new(
        "achievements.json", static text => (Dictionary<string, int>)JSON.FromJson(text, typeof(Dictionary<string, int>)), static progress => JSON.ToJson(progress));

    public bool IsOpen { get; private set; }

    private static string Owner => Preferences.GetString(PrefKey.Here(PrefKey.UserID)) + "/";

    private Dictionary<string, int> Progress => _file.Value;

    /// <summary>Before anybody asks for an achievement. A damaged file is noticed here.</summary>
    public void Read() => _ = Progress;

    public void Open(Action<bool> done)
    {
        IsOpen = true;
        TakeOver();
        MainThread.Run(() => done(true));
    }

    /// <summary>Progress only grows.</summary>
    /// <param name="warning">For the log, where nobody has signed in.</param>
    public void Report(string warning, string achievement, int progress, Action<bool>? done)
    {
        if (!IsOpen) Log.Warning(warning);
        string key = Owner + achievement;
        if (IsOpen && progress > Progress.GetValueOrDefault(key, -1))
        {
            Progress[key] = progress;
            _file.Save();
        }

        MainThread.Run(() => done?.Invoke(IsOpen));
    }

    public int ProgressOf(string achievement) => Progress.GetValueOrDefault(Owner + achievement);

    public void Show() => PlatformSheet.Open(
        "Platform/Achievements",
        sheet => sheet.Say("Platform_Achievements_Title", "Platform_Achievements_Text", Progress.Count(IsOwnAndDone)),
        static _ => { });

    private static bool IsOwnAndDone(KeyValuePair<string, int> entry) => entry.Value >= Unlocked && entry.Key.StartsWith(Owner, StringComparison.Ordinal);

    /// <summary>Once all players had one list. It goes to the first who looks.</summary>
    private void TakeOver()
    {
        var common = Progress.Where(static entry => !entry.Key.Contains('/')).ToList();
        if (common.Count == 0) return;
        foreach (var (achievement, progress) in common)
        {
            Progress.Remove(achievement);
            Progress[Owner + achievement] = progress;
        }

        _file.Save();
    }
}
