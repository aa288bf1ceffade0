using System.Runtime.InteropServices;
using Game.Platform.StandIn;
using Game.Services.Network;
using Game.Shell;
using LocalServer;
using QvEngine;
using QvEngine.Storage;

namespace App;

/// <summary>Runs the game's server inside this program: beside the game, or alone.</summary>
internal sealed class ServerStart : IDisposable
{
    private const string PlayersFile = "players.db";
    private readonly ServerOptions _options;
    private Task<GameServer> _starting;

    private ServerStart(CommandLine asked, TimeProvider? clock = null)
    {
        _options = new ServerOptions
        {
            DatabaseFile = Path.Combine(PlayerFiles.Folder, PlayersFile),
            PackageFolder = ContentPackage.Folder,
            Port = asked.Port,
            StoreKeyFile = StoreSeal.PublicKeyFile,
            Clock = clock ?? TimeProvider.System,
            LogError = Log.Error,
        };
        _starting = Begin();
    }

    /// <summary>The server gets ready on other threads while the window opens. There is none when the player named a host.</summary>
    public static ServerStart? BesideTheGame(CommandLine asked, ShowingClock? clock)
    {
        ServerStart? start = asked.Host == null ? new ServerStart(asked, clock) : null;
        ServerLink.PassTime = start != null && clock != null ? clock.Pass : null;
        ServerLink.IsInside = start != null;
        ServerLink.Host = start != null ? Task.Run(start.Address) : Task.FromResult(asked.Host!);
        ServerLink.Starter = start != null ? start.Again : null;
        return start;
    }

    /// <summary>Prints the address and serves until the program is told to stop.</summary>
    public static int RunAlone(CommandLine asked)
    {
        using var start = new ServerStart(asked);
        using var stop = new ManualResetEventSlim();
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
        Task<string> address = Task.Run(start.Address);
        Task.WaitAny(address);
        if (!address.IsCompletedSuccessfully) return 1;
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
        Task.WaitAny(_starting);
        if (_starting.IsCompletedSuccessfully) Task.Run(async () => await (await _starting).DisposeAsync()).GetAwaiter().GetResult();
    }

    private Task<GameServer> Begin() => Task.Run(() => GameServer.StartAsync(_options));

    private Task<string> Again()
    {
        _starting = Begin();
        return Task.Run(Address);
    }

    private async Task<string> Address()
    {
        try
        {
            GameServer server = await _starting;
            ServerLink.SaveNotice = server.Rescue switch
            {
                SaveRescue.Restored => "SYS_MSG_SAVE_RESTORED",
                SaveRescue.BegunAnew => "SYS_MSG_SAVE_BEGUN_ANEW",
                _ => null,
            };
            ServerLink.Obstacle = null;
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
