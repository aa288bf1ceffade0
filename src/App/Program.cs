using System.Globalization;
using Game.Platform.StandIn;
using Game.Services.Network;
using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Platform;
using QvEngine.Storage;
using Showings;

namespace App;

/// <summary>Starts the game, or draws pictures of it without a window.</summary>
internal static class Program
{
    private const string Title = "Lanternrise";

    /// <summary>Never set: waits for it let time pass.</summary>
    private static readonly ManualResetEventSlim Never = new();

    /// <summary>The whole game talks to its server, which takes real time, also when nobody watches.</summary>
    private static bool _keepsPace;

    /// <summary>Somebody plays, and reads only what they can do something about.</summary>
    private static bool _isQuiet;

    private static int Main(string[] args)
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        Log.Written += Print;
        MainThread.Install();
        MainThread.ReportForgottenTasks();
        if (CommandLine.Parse(args, out string problem) is not { } asked) return Fail(problem, 2);
        _isQuiet = asked.IsForReal && !asked.Frames && !asked.Watch && asked.Cues.Count == 0;
        if (asked.Help)
        {
            Console.WriteLine(CommandLine.HelpText);
            return 0;
        }

        if (!CanWrite(asked)) return Fail($"I cannot write to {asked.Film ?? asked.Picture}.");
        if (!Directory.Exists(ContentPackage.Folder)) return Fail(ContentPackage.Missing);

        // What somebody only looks at shows what a new player sees, and leaves no trace.
        if (asked.IsForReal || asked.Data != null) PlayerFiles.Use(asked.Data ?? PlayerFiles.UsualFolder(Title));
        if (asked.Server) return ServerStart.RunAlone(asked);
        ContentPackage.Open();
        if (asked.List)
        {
            foreach (string name in Showing.Names()) Console.WriteLine(name);
            return 0;
        }

        if (asked.Texts)
        {
            // The list shall have nothing else in it.
            Log.Written -= Print;
            foreach (string fault in TextCheck.Run(asked.Open)) Console.WriteLine(fault);
            return 0;
        }

        using var watch = asked.Watch ? new LayoutWatch(Path.Combine(ContentPackage.Folder, "../../content/Layouts")) : null;

        bool hasWindow = asked.Picture == null && asked.Film == null;
        // Pages look the same each time. A battle has its own dice.
        if (!hasWindow) Chance.Seed(1);
        int? stages = TownStage.ReadStages(asked.Open);
        _keepsPace = asked.Open == null || stages != null;
        using var server = hasWindow || _keepsPace ? ServerStart.BesideTheGame(asked, stages == null ? null : new ShowingClock()) : null;
        if (asked.Open == null) GameStart.Open();
        else if (stages is { } won)
        {
            if (!ShowTown(won)) return Fail($"There is no way to the town: {ServerLink.Host.Exception?.GetBaseException().Message}");
            if (TownStage.IsTrial(asked.Open)) _ = TownStage.OpenTrial(TownStage.IsTowerTrial(asked.Open));
        }
        else if (!Showing.TryOpen(asked.Open, out problem)) return Fail(problem);

        if (asked.Frames) LayoutLibrary.Load("Parts/FrameTime").Create().KeepAcrossScenes();
        var rehearsal = asked.Cues.Count > 0 ? Rehearsal.Begin(asked.Cues) : null;
        if (hasWindow) return GameLoop.Run(Title) ? 0 : 1;

        Step(asked.After ?? 2);
        if (asked.After is null && asked.Film is null && rehearsal != null)
        {
            while (rehearsal != null) Step(1 / 60f);
            Step(1);
        }

        if (asked.Picture != null) Snapshot.Save(asked.Picture, asked.Scale);
        if (asked.Film != null) WriteFilm(asked);
        if (rehearsal != null) Log.Warning($"It ended before this was done: {rehearsal.Waiting}.");
        if (asked.Data != null) ApplicationEvents.Quit();
        return 0;
    }

    private static int Fail(string why, int code = 1)
    {
        Console.Error.WriteLine(why);
        return code;
    }

    /// <summary>Before the game runs: it would be a pity to find out afterwards.</summary>
    private static bool CanWrite(CommandLine asked)
    {
        try
        {
            string? folder = asked.Film ?? Path.GetDirectoryName(asked.Picture);
            if (!string.IsNullOrEmpty(folder)) Directory.CreateDirectory(folder);
            if (asked.Picture == null) return true;
            bool isThere = File.Exists(asked.Picture);
            File.OpenWrite(asked.Picture).Dispose();
            if (!isThere) File.Delete(asked.Picture);
            return true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return false;
        }
    }

    /// <summary>What was asked for begins when the town is there. False when the server did not start: nobody would be there to read so and to try again.</summary>
    private static bool ShowTown(int stages)
    {
        TownStage.Open(stages);
        while (!TownStage.IsThere(stages) && !ServerLink.Host.IsFaulted) Step(1 / 60f);
        return !ServerLink.Host.IsFaulted;
    }

    private static void WriteFilm(CommandLine asked)
    {
        int pictures = (int)(asked.Seconds * 30);
        for (int i = 0; i < pictures; i++)
        {
            string picture = Path.Combine(asked.Film!, $"{i:D4}.png");
            if (i > 0 && PictureHold.IsAnyOpen) File.Copy(Path.Combine(asked.Film!, $"{i - 1:D4}.png"), picture, overwrite: true);
            else Snapshot.Save(picture, asked.Scale);
            Step(1 / 30f);
        }
    }

    private static void Step(float seconds)
    {
        for (int i = (int)MathF.Round(seconds * 60); i > 0; i--)
        {
            FrameLoop.Step();
            // Without a server time may fly, but what is read on other threads still has to arrive.
            Never.Wait(_keepsPace ? 16 : 4);
        }
    }

    private static void Print(LogLevel level, string line)
    {
        // The platform also warns of each answer that no call has asked for, as of the shop's prices. That tells a player nothing.
        if (_isQuiet && (level == LogLevel.Info || line.StartsWith("Unregistered callback handler", StringComparison.Ordinal)))
        {
            ServiceLog.Write("game", line);
            return;
        }

        try
        {
            (level == LogLevel.Error ? Console.Error : Console.Out).WriteLine(line);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // The terminal that the game was started from is closed. The game goes on without it.
        }
    }
}
