using System.Text.Json;
using System.Text.Json.Nodes;
using ContentBuilder;
using LocalServer.Inventory;
using LocalServer.Missions;
using LocalServer.Storage;
using LocalServer.Tests.Missions;
using LocalServer.Tests.Store;
using Microsoft.Data.Sqlite;

namespace LocalServer.Tests.Storage;

/// <summary>
/// Files as players have them from earlier versions of the game: one that was played, and one with all that version 14 can store. When a test here
/// fails after a stored class was changed, the class needs a step in <see cref="Migrations"/>; the files stay as they are.
/// </summary>
public sealed class OldFileTests
{
    [Theory]
    [InlineData(2)]
    [InlineData(14)]
    public void Every_document_is_read_whole_by_its_class(int version)
    {
        string folder = Directory.CreateTempSubdirectory("old-file").FullName, file = Path.Combine(folder, "players.db");
        File.Copy(Path.Combine(Repository.FindRoot(), "tests", "LocalServer.Tests", "Storage", "Saves", $"version-{version}.db"), file);
        Database.Open(file, Assert.Fail).Dispose();
        if (version < Migrations.Newest) Assert.Equal(version, VersionOf($"{file}.version-{version}"));
        Assert.Equal(Migrations.Newest, VersionOf(file));

        Type[] classes = typeof(Documents).Assembly.GetTypes();
        var lost = new List<string>();
        foreach ((string kind, string key, byte[] json) in DocumentsIn(file))
        {
            try
            {
                JsonSerializer.Deserialize(json, classes.Single(type => type.Name == kind), Documents.Json);
            }
            catch (Exception fault) when (fault is JsonException or InvalidOperationException)
            {
                lost.Add($"{kind} {key}: {fault.Message}");
            }
        }

        Assert.True(lost.Count == 0, string.Join('\n', lost));
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Until version 13 a season's run was not an object of its own, and what was paid for by the day did not say what it was.</summary>
    [Theory]
    [InlineData(null, 30 * 60)]
    [InlineData(12, 12 * 60)]
    public async Task Passes_and_packages_of_an_old_file_go_on(int? partsLeft, int diamonds)
    {
        const int Letters = 1014;
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        player.Arrange(static inside => SeasonProgress.Get(inside).AddPoints(70));
        server.Clock.Advance(TimeSpan.FromDays(31));
        player.Arrange(static inside => SeasonProgress.Get(inside).AddPoints(280));
        await player.BuyForMoney(Letters);
        await server.Restart(MakeOld, update: await ThinnedTables.Without(("package_shop_data", Letters)));

        Assert.Equal((280, 70), player.Look(static inside => (SeasonProgress.Get(inside).Track.Points, inside.State<SeasonState>().Previous!.Track.Points)));
        Assert.Equal(diamonds, (await player.EmptyPostbox()).AmountOf(Currencies.FreeDiamonds));

        void MakeOld()
        {
            using SqliteConnection connection = Open(server.DatabaseFile);
            Change("SeasonState", static state =>
            {
                JsonObject old = state["Current"]!.DeepClone().AsObject();
                (old["Day"], old["DailyGoals"], old["Previous"]) = (state["Day"]!.DeepClone(), state["DailyGoals"]!.DeepClone(), state["Previous"]!.DeepClone());
                (old["Previous"]!["Day"], old["Previous"]!["DailyGoals"]) = (0, new JsonObject { ["Counts"] = new JsonObject(), ["Claimed"] = new JsonArray() });
                return old;
            });
            Change("PackageState", state =>
            {
                JsonObject letters = state["Subscriptions"]!["1014"]!.AsObject();
                letters["PartsLeft"] = partsLeft;
                foreach (string name in new[] { "CurrencyId", "Amount" }) letters.Remove(name);
                return state;
            });
            Run("PRAGMA user_version = 13");

            void Change(string kind, Func<JsonObject, JsonObject> change)
            {
                byte[] json = DocumentsIn(server.DatabaseFile).Single(document => document.Kind == kind).Json;
                Run("UPDATE document SET json = $1 WHERE kind = $2", JsonSerializer.SerializeToUtf8Bytes(change(JsonNode.Parse(json)!.AsObject())), kind);
            }

            void Run(string sql, params object[] values)
            {
                using var command = new SqliteCommand(sql, connection);
                for (int i = 0; i < values.Length; i++) command.Parameters.AddWithValue($"${i + 1}", values[i]);
                command.ExecuteNonQuery();
            }
        }
    }

    private static int VersionOf(string file)
    {
        using SqliteConnection connection = Open(file);
        using var command = new SqliteCommand("PRAGMA user_version", connection);
        return (int)(long)command.ExecuteScalar()!;
    }

    private static List<(string Kind, string Key, byte[] Json)> DocumentsIn(string file)
    {
        using SqliteConnection connection = Open(file);
        using var command = new SqliteCommand("SELECT kind, key, json FROM document", connection);
        using SqliteDataReader rows = command.ExecuteReader();
        var documents = new List<(string, string, byte[])>();
        while (rows.Read()) documents.Add((rows.GetString(0), rows.GetString(1), rows.GetFieldValue<byte[]>(2)));
        return documents;
    }

    private static SqliteConnection Open(string file)
    {
        var connection = new SqliteConnection($"Data Source={file};Pooling=False");
        connection.Open();
        return connection;
    }
}
