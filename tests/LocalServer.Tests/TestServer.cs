using System.Collections.Concurrent;
using System.Security.Cryptography;
using ContentBuilder;
using LocalServer.Storage;
using QvApiModels.Auth;
using QvApiModels.Endpoints;
using QvApiModels.Member;
using QvMetaTable;
using QvSdk;

namespace LocalServer.Tests;

/// <summary>A real server with the game's tables, and a file, a clock and dice of its own. When it stops, no rule may have crashed and the books must balance.</summary>
internal sealed class TestServer : IAsyncDisposable
{
    /// <summary>A Wednesday morning.</summary>
    public static readonly DateTimeOffset UsualStart = new(2027, 3, 10, 9, 0, 0, TimeSpan.Zero);

    /// <summary>With it a test signs as the store does.</summary>
    public static readonly ECDsa StoreKey = ECDsa.Create(ECCurve.NamedCurves.nistP256);

    private static readonly Lazy<Task<MetaTableService>> SharedTables = new(LoadTables);
    private readonly string _folder = Directory.CreateTempSubdirectory("server-test").FullName;
    private readonly SeededDice _dice = new(Environment.GetEnvironmentVariable("FUZZ_SEED") ?? "");
    private readonly string _package;
    private int _players;

    private TestServer(TestClock clock, MetaTableService tables, string package) => (Clock, Tables, _package) = (clock, tables, package);

    public TestClock Clock { get; }

    public MetaTableService Tables { get; private set; }

    public GameServer Server { get; private set; } = null!;

    public HttpClient Http { get; } = new();

    /// <summary>What the server logged. A test that causes a fault on purpose clears it.</summary>
    public ConcurrentQueue<string> Faults { get; } = new();

    public string DatabaseFile => Path.Combine(_folder, "players.db");

    private string StoreKeyFile => Path.Combine(_folder, "store.pub");

    public static async Task<TestServer> Start(DateTimeOffset? at = null, string? package = null)
    {
        var server = new TestServer(new TestClock(at ?? UsualStart), await SharedTables.Value, package ?? Path.Combine(Repository.FindRoot(), "content"));
        await File.WriteAllTextAsync(server.StoreKeyFile, StoreKey.ExportSubjectPublicKeyInfoPem());
        await server.Open();
        return server;
    }

    /// <summary>Stops the server and starts another on the same file. Its port is a new one: another test may have taken the old one meanwhile.</summary>
    /// <param name="meanwhile">What happens to the files while nobody runs.</param>
    /// <param name="update">The tables that the new server has.</param>
    public async Task Restart(Action? meanwhile = null, MetaTableService? update = null)
    {
        await Server.DisposeAsync();
        meanwhile?.Invoke();
        Tables = update ?? Tables;
        await Open();
    }

    /// <summary>Signs in as whoever has this token, a new player the first time.</summary>
    public async Task<TestPlayer> Login(string token)
    {
        var player = new TestPlayer(this);
        LoginResponse login = await player.Send(AuthApi.Login, new LoginRequest { AccessToken = token });
        (player.Id, player.SessionId) = (login.User!.UserId, login.SessionId!);
        return player;
    }

    /// <summary>A player who has signed in and has a name.</summary>
    public async Task<TestPlayer> NewPlayer()
    {
        int number = ++_players;
        TestPlayer player = await Login($"token of player {number}");
        player.Arrange(inside => (inside.Account.Nickname, inside.Account.State) = ($"Tester{number}", User.STATE_OK));
        return player;
    }

    /// <summary>Looks into the server, or changes it, as one call.</summary>
    public T Inside<T>(Func<Call, T> work) => Server.Realm.Run(work);

    public async ValueTask DisposeAsync()
    {
        try
        {
            Assert.True(Faults.IsEmpty, string.Join('\n', Faults));
            Assert.Empty(Inside(Audit.Differences));
        }
        finally
        {
            Http.Dispose();
            await Server.DisposeAsync();
            Directory.Delete(_folder, recursive: true);
        }
    }

    private static async Task<MetaTableService> LoadTables()
    {
        var tables = new MetaTableService(new BuiltTables());
        await tables.LoadAsync(0);
        return tables;
    }

    private async Task Open()
    {
        Server = await GameServer.StartAsync(new ServerOptions
        {
            DatabaseFile = DatabaseFile,
            PackageFolder = _package,
            StoreKeyFile = StoreKeyFile,
            Clock = Clock,
            Tables = Tables,
            Dice = _dice,
            LogError = Faults.Enqueue,
        });
        DoorKey.Keep(Server.Address, Server.Key!);
        Http.DefaultRequestHeaders.Remove(Endpoint.DoorHeader);
        Http.DefaultRequestHeaders.Add(Endpoint.DoorHeader, Server.Key);
    }
}
