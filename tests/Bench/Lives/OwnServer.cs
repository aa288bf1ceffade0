using System.Globalization;
using System.Security.Cryptography;
using System.Text.Json;
using Game.Shell;
using LocalServer;
using LocalServer.Campaign;
using LocalServer.Heroes;
using LocalServer.Hosting;
using LocalServer.Storage;
using Microsoft.AspNetCore.Http;
using Microsoft.Data.Sqlite;
using Microsoft.Extensions.Primitives;
using QvApiModels;
using QvApiModels.Auth;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.Hero;
using QvApiModels.Inventory.Private;
using QvApiModels.Json;
using QvMetaTable.Defines;

namespace Bench.Lives;

/// <summary>The game's server with its rules, its file and one player, asked without a network. Time passes only when the player lets it.</summary>
internal sealed class OwnServer : TimeProvider, IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("lives").FullName;
    private readonly Realm _realm;
    private readonly ECDsa _storeKey = ECDsa.Create(ECCurve.NamedCurves.nistP256);
    private readonly Dictionary<string, int> _refusals = [];
    private DateTimeOffset _now;
    private readonly long _playerId;

    public OwnServer(DateTimeOffset start, string dice)
    {
        _now = start;
        File.WriteAllText(StoreKeyFile, _storeKey.ExportSubjectPublicKeyInfoPem());
        var options = new ServerOptions
        {
            DatabaseFile = DatabaseFile,
            PackageFolder = ContentPackage.Folder,
            StoreKeyFile = StoreKeyFile,
            Clock = this,
            Dice = new SeededDice(dice),
        };
        _realm = new Realm(GameService.Instance.MetaTableManager.MetaTableService, Routes.OfAllFeatures(), Database.Open(DatabaseFile, options.LogError), options);
        _playerId = Send(AuthApi.Login, Login)!.User!.UserId;
    }

    /// <summary>What the server would not do, with how often it was asked.</summary>
    public IEnumerable<KeyValuePair<string, int>> Refusals => _refusals.OrderByDescending(static refusal => refusal.Value);

    private static LoginRequest Login => new() { AccessToken = "somebody", StoreType = StoreType.Android };

    private string DatabaseFile => Path.Combine(_folder, "players.db");

    private string StoreKeyFile => Path.Combine(_folder, "store.pub");

    public override DateTimeOffset GetUtcNow() => _now;

    public void Pass(TimeSpan time) => _now += time;

    public void WaitUntil(DateTimeOffset time) => _now = time > _now ? time : _now;

    public void Enter() => Send(AuthApi.Login, Login);

    public T Look<T>(Func<Player, T> read) => _realm.Run(call => read(call.Player = call.FindPlayer(_playerId)!));

    /// <summary>The game has no line to this server, so it is told what the player's fates add to all his heroes.</summary>
    public void TellFates() => GameService.Instance.DataManager.Hero.SetFateBuffsResponse(Send(HeroApi.GetBuffList, new FateBuffRequest { UserIdList = [_playerId] })!);

    /// <summary>What a rival's fates add to all of theirs.</summary>
    public IReadOnlyDictionary<GlobalBuffType, float> FatesOf(long userId) => Look(player => Fates.BuffsOf(player.Call.Tables, player.Call.People.Get(userId).FateLevels));

    public TAnswer? Ask<TAnswer>(Endpoint<Nothing, TAnswer> endpoint, params object[] arguments) => Send(endpoint, default, arguments);

    /// <returns>The answer, or its default when the server refuses.</returns>
    public TAnswer? Send<TBody, TAnswer>(Endpoint<TBody, TAnswer> endpoint, TBody body, params object[] arguments)
    {
        string[] texts = Array.ConvertAll(arguments, static argument => Convert.ToString(argument, CultureInfo.InvariantCulture) ?? "");
        Route route = _realm.Routes.Router.Find(endpoint.Verb, string.Format(CultureInfo.InvariantCulture, endpoint.Path, texts), out string[] path)!;
        int inPath = endpoint.Path.Count('{');
        var query = endpoint.Query.Zip(texts.Skip(inPath)).ToDictionary(static pair => pair.First, static pair => new StringValues(pair.Second));
        try
        {
            byte[] envelope = _realm.Run(call =>
            {
                (call.PathArguments, call.QueryPairs) = (path, new QueryCollection(query));
                if (route.NeedsSession) call.Player = call.FindPlayer(_playerId)!;
                if (route.Contents is { } contents) UnlockFeature.Demand(call.Player, contents);
                return route.Answer(call, body);
            });
            return JsonSerializer.Deserialize<QvResponse<TAnswer>>(envelope, WireJson.Options)!.Value;
        }
        catch (Refusal refusal)
        {
            string reason = $"{endpoint}: {refusal.Code} {refusal.Message}";
            _refusals[reason] = _refusals.GetValueOrDefault(reason) + 1;
            return default;
        }
    }

    /// <summary>The store's word that something has been paid.</summary>
    public string SignReceipt(string payId, string productId) => new QvApiModels.Store.StoreReceipt(payId, productId, 0).Sign(_storeKey);

    /// <summary>Closes the server and reads its books.</summary>
    public List<(DateTimeOffset At, TransactionReason Reason, TransactionItemType Type, int Id, long Change)> CloseAndReadLedger()
    {
        _realm.Dispose();
        using var file = new SqliteConnection($"Data Source={DatabaseFile};Pooling=False");
        file.Open();
        using var command = file.CreateCommand();
        command.CommandText = "SELECT at, reason, type, meta_id, change FROM ledger";
        using var rows = command.ExecuteReader();
        List<(DateTimeOffset, TransactionReason, TransactionItemType, int, long)> ledger = [];
        while (rows.Read())
        {
            ledger.Add((DateTimeOffset.FromUnixTimeMilliseconds(rows.GetInt64(0)), (TransactionReason)rows.GetInt32(1),
                (TransactionItemType)rows.GetInt32(2), rows.GetInt32(3), rows.GetInt64(4)));
        }

        return ledger;
    }

    public void Dispose()
    {
        _realm.Dispose();
        _storeKey.Dispose();
        Directory.Delete(_folder, recursive: true);
    }
}
