using System.Diagnostics;
using System.Runtime.InteropServices;
using Game.Platform.StandIn;
using Game.Services.Network;
using Game.Shell;
using LocalServer;
using QvEngine;
using QvEngine.Storage;
using QvSdk;

namespace App;

/// <summary>Runs the game's server inside this program: beside the game, or alone.</summary>
internal sealed class ServerStart : IDisposable
{
    private const string PlayersFile = "players.db";

    /// <summary>A window that was just closed needs a moment to leave the player's folder.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(3), BetweenTries = TimeSpan.FromMilliseconds(100);

    private readonly ServerOptions _options;
    private Task<GameServer>? _starting;

    private ServerStart(CommandLine asked, TimeProvider? clock = null)
    {
        _options = new ServerOptions
        {
            DatabaseFile = Path.Combine(PlayerFiles.Folder, PlayersFile),
            PackageFolder = ContentPackage.Folder,
            Port = asked.Port,
            IsForAll = asked.Server,
            StoreKeyFile = StoreSeal.PublicKeyFile,
            Clock = clock ?? TimeProvider.System,
            LogError = Log.Error,
        };
    }

    /// <summary>The server gets ready on other threads while the window opens. There is none when the player named a host.</summary>
    public static ServerStart? BesideTheGame(CommandLine asked, ShowingClock? clock)
    {
        ServerStart? start = asked.Host == null ? new ServerStart(asked, clock) : null;
        ServerLink.PassTime = start != null && clock != null ? clock.Pass : null;
        ServerLink.IsInside = start != null;
        ServerLink.Named = asked.Host == null ? null : new Uri(asked.Host);
        ServerLink.Starter = () => PlayerFiles.Take() ? Find() : WaitForFolder(Find);
        ServerLink.Host = ServerLink.Starter();
        return start;

        Task<string> Find() => start != null ? start.Begin() : Task.FromResult(asked.Host!);
    }

    /// <summary>Prints the address and serves until the program is told to stop.</summary>
    public static int RunAlone(CommandLine asked)
    {
        using var start = new ServerStart(asked);
        using var stop = new ManualResetEventSlim();
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
        Task<string> address = start.Begin();
        Task.WaitAny(address);
        if (!address.IsCompletedSuccessfully) return 1;
        using var sign = PlayerFiles.Hold(ServerLink.HoldOf(new Uri(address.GetAwaiter().GetResult())));
        Console.WriteLine(address.GetAwaiter().GetResult());
        stop.Wait();
        return 0;

        void Stop(PosixSignalContext signal)
        {
            signal.Cancel = true;
            stop.Set();
        }
    }

    /// <summary>Closes the players' file in good order. Nothing would be lost without it, but the next start is quicker.</summary>
    public void Dispose()
    {
        if (_starting == null) return;
        Task.WaitAny(_starting);
        if (_starting.IsCompletedSuccessfully) Task.Run(async () => await (await _starting).DisposeAsync()).GetAwaiter().GetResult();
    }

    /// <summary>Whoever played on while another window does would overwrite what that one saves.</summary>
    private static async Task<string> WaitForFolder(Func<Task<string>> find)
    {
        var waiting = Stopwatch.StartNew();
        while (!PlayerFiles.Take())
        {
            if (waiting.Elapsed > Patience)
            {
                ServerLink.Obstacle = "SYS_MSG_SAVE_IN_USE";
                throw new IOException($"Another window of the game has {PlayerFiles.Folder}.");
            }

            await Task.Delay(BetweenTries);
        }

        ServerLink.Obstacle = null;
        return await find();
    }

    private Task<string> Begin()
    {
        Task<GameServer> starting = _starting = Task.Run(() => GameServer.StartAsync(_options));
        return Task.Run(() => Address(starting));
    }

    private static async Task<string> Address(Task<GameServer> starting)
    {
        try
        {
            GameServer server = await starting;
            ServerLink.SaveNotice = server.Rescue switch
            {
                SaveRescue.Restored => "SYS_MSG_SAVE_RESTORED",
                SaveRescue.BegunAnew => "SYS_MSG_SAVE_BEGUN_ANEW",
                _ => null,
            };
            ServerLink.Obstacle = null;
            if (server.Key is { } key) DoorKey.Keep(server.Address, key);
            return server.Address;
        }
        catch (Exception fault)
        {
            Log.Error($"The game's server did not start: {fault.Message}");
            ServerLink.Obstacle = SaveObstacles.Of(fault) switch
            {
                SaveObstacle.InUse => "SYS_MSG_SAVE_IN_USE",
                SaveObstacle.DiskFull => "SYS_MSG_SAVE_DISK_FULL",
                SaveObstacle.ReadOnly => "SYS_MSG_SAVE_READ_ONLY",
                SaveObstacle.NewerGame => "SYS_MSG_SAVE_NEWER",
                _ => "SYS_MSG_SERVER_NOT_STARTED",
            };
            throw;
        }
    }
}
