using System.Text.Json;
using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;

namespace LocalServer.Storage;

/// <summary>
/// Brings a file of any earlier version up to date. Steps are only ever added: players' files have run the old ones. A renamed or removed
/// property of a stored class needs a <see cref="Rewrite"/>; a new one does not, it begins with its default.
/// </summary>
internal static class Migrations
{
    private static readonly Action<SqliteConnection>[] Steps =
    [
        Sql("""
            CREATE TABLE document (kind TEXT NOT NULL, key TEXT NOT NULL, json BLOB NOT NULL, PRIMARY KEY (kind, key));
            CREATE TABLE answer (
                player INTEGER NOT NULL, endpoint TEXT NOT NULL, transaction_id TEXT NOT NULL, at INTEGER NOT NULL, body BLOB NOT NULL,
                PRIMARY KEY (player, endpoint, transaction_id));
            CREATE TABLE ledger (
                player INTEGER NOT NULL, at INTEGER NOT NULL, reason INTEGER NOT NULL, type INTEGER NOT NULL, meta_id INTEGER NOT NULL,
                change INTEGER NOT NULL);
            """),
        Sql("""
            CREATE TABLE clock (game INTEGER NOT NULL, machine INTEGER NOT NULL);
            INSERT INTO clock VALUES (0, 0);
            """),
        // One package can be ordered again before its first payment is reported.
        Rewrite("PackageState", static state => EachToList(state["Orders"])),
        // Several recently used decks are offered.
        Rewrite("BattleState", static state => EachToList(state["Decks"])),
        Rewrite("RaidBattle", static state =>
        {
            state["Reports"] = state["HasReported"]!.GetValue<bool>() ? 1 : 0;
            state.Remove("HasReported");
        }),
    ];

    public static int Newest => Steps.Length;

    /// <summary>0 for a file that has just come into being.</summary>
    public static int VersionOf(SqliteConnection connection)
    {
        using var command = new SqliteCommand("PRAGMA user_version", connection);
        return (int)(long)command.ExecuteScalar()!;
    }

    public static void Apply(SqliteConnection connection)
    {
        for (int next = VersionOf(connection); next < Steps.Length; next++)
        {
            Steps[next](connection);
            Sql($"PRAGMA user_version = {next + 1}")(connection);
        }
    }

    private static Action<SqliteConnection> Sql(string sql) => connection =>
    {
        using var command = new SqliteCommand(sql, connection);
        command.ExecuteNonQuery();
    };

    /// <summary>Changes every document of this kind, which is the name that its class had at the time.</summary>
    private static Action<SqliteConnection> Rewrite(string kind, Action<JsonObject> change) => connection =>
    {
        var documents = new List<(string Key, JsonObject Json)>();
        using var read = new SqliteCommand("SELECT key, json FROM document WHERE kind = $1", connection);
        read.Parameters.AddWithValue("$1", kind);
        using (SqliteDataReader rows = read.ExecuteReader())
            while (rows.Read()) documents.Add((rows.GetString(0), JsonNode.Parse(rows.GetFieldValue<byte[]>(1))!.AsObject()));

        using var write = new SqliteCommand("UPDATE document SET json = $3 WHERE kind = $1 AND key = $2", connection);
        foreach ((string key, JsonObject json) in documents)
        {
            change(json);
            write.Parameters.Clear();
            write.Parameters.AddRange([new("$1", kind), new("$2", key), new("$3", JsonSerializer.SerializeToUtf8Bytes(json))]);
            write.ExecuteNonQuery();
        }
    };

    /// <summary>Where a map had one value for each key, it now has a list.</summary>
    private static void EachToList(JsonNode? map)
    {
        foreach ((string key, JsonNode? value) in map!.AsObject().ToList()) map[key] = new JsonArray(value!.DeepClone());
    }
}
