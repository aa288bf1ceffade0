using System.Net;
using System.Security.Cryptography;
using LocalServer.Chat;
using LocalServer.Hosting;
using LocalServer.Storage;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using QvApiModels.Endpoints;
using QvMetaTable;
using QvMetaTable.Base.MetaProviders;

namespace LocalServer;

/// <summary>The game's server and its content host, on the loopback address and nowhere else.</summary>
public sealed class GameServer : IAsyncDisposable
{
    private static readonly TimeSpan SmallTalkBeat = TimeSpan.FromSeconds(4);
    private readonly KestrelServer _listener;
    private readonly ITimer _smallTalk;

    private GameServer(KestrelServer listener, Realm realm, string? key)
    {
        _listener = listener;
        Realm = realm;
        Key = key;
        Address = Listener.AddressOf(listener);
        _smallTalk = realm.Options.Clock.CreateTimer(_ => ChatRoom.LetOthersTalk(realm), null, SmallTalkBeat, SmallTalkBeat);
    }

    /// <summary>Such as "http://127.0.0.1:40123", without a slash at its end.</summary>
    public string Address { get; }

    /// <summary>What every request must bring along in <see cref="Endpoint.DoorHeader"/>, made anew at each start; null when the server is for all. It is never written anywhere.</summary>
    public string? Key { get; }

    /// <summary>What became of the players' file at this start. The players are to be told when it was damaged.</summary>
    public SaveRescue Rescue => Realm.Database.Rescue;

    internal Realm Realm { get; }

    /// <summary>Completes when requests are answered. Tables, database and listener get ready side by side.</summary>
    public static async Task<GameServer> StartAsync(ServerOptions options)
    {
        Task<Realm> realm = OpenRealm(options);
        string? key = options.IsForAll ? null : RandomNumberGenerator.GetHexString(64, lowercase: true);
        var site = new Site(realm, options, key);
        KestrelServer? listener = null;
        try
        {
            listener = await Task.Run(() => Listener.StartAsync(new IPEndPoint(IPAddress.Loopback, options.Port), site));
            return new GameServer(listener, await realm, key);
        }
        catch
        {
            listener?.Dispose();
            _ = realm.ContinueWith(static opened => opened.GetAwaiter().GetResult().Dispose(), CancellationToken.None, TaskContinuationOptions.OnlyOnRanToCompletion, TaskScheduler.Default);
            throw;
        }
    }

    public async ValueTask DisposeAsync()
    {
        await _smallTalk.DisposeAsync();
        Realm.Push.CloseAll();
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(1));
        await _listener.StopAsync(patience.Token);
        _listener.Dispose();
        Realm.Dispose();
    }

    private static async Task<Realm> OpenRealm(ServerOptions options)
    {
        Task<MetaTableService> tables = Task.Run(() => LoadTables(options));
        Task<Routes> routes = Task.Run(Routes.OfAllFeatures);
        Task<Database> database = Task.Run(() => Database.Open(options.DatabaseFile, options.LogError));
        try
        {
            FalseDate.Leave(await database, options);
            return new Realm(await tables, await routes, await database, options);
        }
        catch when (!database.IsFaulted)
        {
            (await database).Dispose();
            throw;
        }
    }

    private static async Task<MetaTableService> LoadTables(ServerOptions options)
    {
        if (options.Tables != null) return options.Tables;
        var files = new LocalMetaFileProvider(Path.Combine(options.PackageFolder, "Tables"));
        var tables = new MetaTableService(files);
        await Task.WhenAll(tables.Repositories.Select(table => Task.Run(() => table.LoadAsync(files, 0, CancellationToken.None))));
        return tables;
    }
}
