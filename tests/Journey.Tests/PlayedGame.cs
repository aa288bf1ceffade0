using Game.Platform.StandIn;
using Game.Services.Network;
using Game.Shell;
using LocalServer;
using LocalServer.Storage;
using QvEngine;
using QvEngine.Input;
using QvEngine.Storage;
using Tests.Shared.Play;
using Player = Tests.Shared.Play.Player;

namespace Journey.Tests;

/// <summary>The whole game without a window, with its server in the same process. Frames pass as fast as they can.</summary>
internal sealed class PlayedGame : IDisposable
{
    private readonly SynchronizationContext? _usual = SynchronizationContext.Current;
    private readonly string _folder = Directory.CreateTempSubdirectory("played-game").FullName;
    private readonly GameServer _server;
    private readonly List<string> _log = [];

    /// <param name="usesLine">Off where requests need no trouble: the line's own listener closes connections that rest, now and then under a request.</param>
    public PlayedGame(bool usesLine = true)
    {
        FrameLoop.Reset();
        MainThread.Install();
        PlayerFiles.Use(_folder);
        ContentPackage.Open();
        Log.Written += Note;
        _server = Task.Run(() => GameServer.StartAsync(new ServerOptions
        {
            DatabaseFile = PlayerFiles.PathOf("players.db"),
            PackageFolder = ContentPackage.Folder,
            Clock = Clock,
            StoreKeyFile = StoreSeal.PublicKeyFile,
            LogError = fault => Note(LogLevel.Error, fault),
        })).GetAwaiter().GetResult();
        QvSdk.DoorKey.Keep(_server.Address, _server.Key!);
        Line = new FaultyLine(_server.Address);
        ServerLink.Host = Task.FromResult(usesLine ? Line.Address : _server.Address);
        (ServerLink.IsInside, ServerLink.PassTime) = (true, Clock.Pass);
        Preferences.SetInt("ALREADY_SHOWED_PROLOGUE", 1);
        Preferences.Save();
    }

    /// <summary>The server's.</summary>
    public ForwardClock Clock { get; } = new();

    public FaultyLine Line { get; }

    public Player Player { get; } = new();

    /// <summary>What the game and its server complained of.</summary>
    public string[] Errors => [.. _log];

    /// <summary>Where what the players have is not what the server has noted of its coming and going.</summary>
    public List<string> Differences => _server.Realm.Run(Audit.Differences);

    /// <summary>Changes something about the player at the server, which the game has to ask for.</summary>
    public void Arrange(Action<LocalServer.Player> change) => _server.Realm.Run(call =>
    {
        change(call.FindPlayer(GameService.Instance.DataManager.User.UserId)!);
        return true;
    });

    /// <summary>Whether the server knows that somebody went.</summary>
    public bool HasSignedOut(long userId) => _server.Realm.Run(call => call.FindPlayer(userId)!.Account is var account && account.LastLogoutAt >= account.LastLoginAt);

    /// <summary>Begins as the program does, for somebody who has agreed to the terms and plays as a guest.</summary>
    public void Open(bool knowsTheGame = true)
    {
        if (knowsTheGame) Preferences.SetString("AgreePolicy", bool.TrueString);
        Preferences.Save();
        GameStart.Open();
    }

    /// <summary>The program is killed between two frames, and the player starts it again and touches the title. What was not saved is lost.</summary>
    /// <param name="begin">What the title says, in the player's language.</param>
    public void Kill(string begin = "Tap to begin")
    {
        FrameLoop.Reset();
        MainThread.Install();
        PlayerFiles.Use(_folder);
        GameStart.Open();
        Player.Tap(begin);
    }

    /// <summary>The same, up to the town.</summary>
    public void BreakOff()
    {
        Kill();
        Player.Until(static () => Player.IsInTown);
    }

    public static bool Sees(string text) => ScreenSearch.Find(text, out _) != null || Player.Texts().Any(shown => shown.Replace('\n', ' ').Contains(text, StringComparison.Ordinal));

    public void Dispose()
    {
        FrameLoop.Reset();
        Line.Dispose();
        Task.Run(async () => await _server.DisposeAsync()).GetAwaiter().GetResult();
        Log.Written -= Note;
        (ServerLink.Host, ServerLink.IsInside, ServerLink.SaveNotice, ServerLink.PassTime) = (null, false, null, null);
        PlayerFiles.Use(null);
        Patience.Delete(_folder);
        SynchronizationContext.SetSynchronizationContext(_usual);
    }

    private void Note(LogLevel level, string line)
    {
        // What the game before this one still asked for finds its server gone.
        if (line.Contains("http://127.0.0.1:", StringComparison.Ordinal) && Line is { } own && !IsAt(own.Address) && !IsAt(_server.Address)) return;
        lock (_log)
            if (level == LogLevel.Error) _log.Add(line);

        bool IsAt(string address) => line.Contains(address.TrimEnd('/'), StringComparison.Ordinal);
    }
}
