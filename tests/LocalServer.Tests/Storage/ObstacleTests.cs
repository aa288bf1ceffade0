using System.Text.Json.Nodes;
using LocalServer.Inventory;
using LocalServer.Storage;
using Microsoft.Data.Sqlite;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;

namespace LocalServer.Tests.Storage;

/// <summary>A players' file that is sound, and cannot be used all the same.</summary>
public sealed class ObstacleTests
{
    [Fact]
    public async Task The_game_started_twice_says_so()
    {
        await using TestServer server = await TestServer.Start();
        var options = new ServerOptions { DatabaseFile = server.DatabaseFile, PackageFolder = "", Tables = server.Tables };
        Exception fault = await Assert.ThrowsAnyAsync<Exception>(() => GameServer.StartAsync(options));
        Assert.Equal(SaveObstacle.InUse, SaveObstacles.Of(fault));
    }

    /// <summary>What SQLite says of a file on a disk that may only be read, and of a folder there without one.</summary>
    [Theory]
    [InlineData(10, 3850)]
    [InlineData(14, 14)]
    public void A_disk_that_may_only_be_read_says_so(int code, int precisely) =>
        Assert.Equal(SaveObstacle.ReadOnly, SaveObstacles.Of(new IOException("", new SqliteException("", code, precisely))));

    /// <summary>The first file is begun by the game, so there the system speaks.</summary>
    [Fact]
    public void A_disk_that_may_only_be_read_says_so_before_there_is_a_file() => Assert.Equal(SaveObstacle.ReadOnly, SaveObstacles.Of(new IOException("", 30)));

    /// <summary>What SQLite and the system say when a user's quota is used up.</summary>
    [Fact]
    public void A_quota_that_is_used_up_reads_as_a_full_disk()
    {
        Assert.Equal(SaveObstacle.DiskFull, SaveObstacles.Of(new SqliteException("", 10, 778)));
        Assert.Equal(SaveObstacle.DiskFull, SaveObstacles.Of(new IOException("", 122)));
    }

    [Fact]
    public async Task On_a_full_disk_one_can_look_and_loses_nothing()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        server.Server.Realm.Database.Run("PRAGMA max_page_count = 1");
        long gold = GoldOf(player);
        Exception? fault = null;
        for (; fault == null; gold++) fault = Record.Exception(() => GiveGold(player));
        Assert.Equal(SaveObstacle.DiskFull, SaveObstacles.Of(fault));

        server.Clock.Advance(TimeSpan.FromMinutes(2));
        Assert.Equal(gold - 1, GoldOf(player));
        int code = 0;
        for (int i = 0; code == 0; i++) code = (await player.Try(AuthApi.Login, new() { AccessToken = $"newcomer {i}" })).ResultCode;
        Assert.Equal(QvErrorCode.EC_DISK_FULL, code);

        server.Faults.Clear();
        server.Server.Realm.Database.Run("PRAGMA max_page_count = 1000000");
        GiveGold(player);
        Assert.Equal(gold, GoldOf(player));
    }

    /// <summary>Not every update needs a step in the migrations, so the file's version alone does not tell.</summary>
    [Fact]
    public async Task What_a_newer_game_has_added_stays_and_the_player_is_told_to_update()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        await server.Restart(() => Rewrite(static account => account["Moustache"] = 3));
        Assert.Equal(QvErrorCode.ECA_INVALID_APP_VERSION, (await player.Try(AuthApi.Login, new() { AccessToken = "token of player 1" })).ResultCode);
        server.Faults.Clear();

        bool isKept = true;
        await server.Restart(() => Rewrite(account => isKept &= account.Remove("Moustache")));
        Assert.True(isKept);
        Assert.Equal(player.Id, (await server.Login("token of player 1")).Id);

        void Rewrite(Action<JsonObject> change)
        {
            using var file = Database.Open(server.DatabaseFile, Assert.Fail);
            file.Rewrite(nameof(Account), change);
        }
    }

    private static void GiveGold(TestPlayer player) => player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Currency(Currencies.Gold, 1)));

    private static long GoldOf(TestPlayer player) => player.Look(inside => inside.Bag.Currency(Currencies.Gold));
}
