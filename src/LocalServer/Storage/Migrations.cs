using Microsoft.Data.Sqlite;

namespace LocalServer.Storage;

/// <summary>Brings a file of any earlier version up to date. Steps are only ever added: players' files have run the old ones.</summary>
internal static class Migrations
{
    private static readonly string[] Steps =
    [
        """
        CREATE TABLE document (kind TEXT NOT NULL, key TEXT NOT NULL, json BLOB NOT NULL, PRIMARY KEY (kind, key));
        CREATE TABLE answer (
            player INTEGER NOT NULL, endpoint TEXT NOT NULL, transaction_id TEXT NOT NULL, at INTEGER NOT NULL, body BLOB NOT NULL,
            PRIMARY KEY (player, endpoint, transaction_id));
        CREATE TABLE ledger (
            player INTEGER NOT NULL, at INTEGER NOT NULL, reason INTEGER NOT NULL, type INTEGER NOT NULL, meta_id INTEGER NOT NULL,
            change INTEGER NOT NULL);
        """,
        """
        CREATE TABLE clock (game INTEGER NOT NULL, machine INTEGER NOT NULL);
        INSERT INTO clock VALUES (0, 0);
        """,
    ];

    public static void Apply(SqliteConnection connection)
    {
        using var command = new SqliteCommand("PRAGMA user_version", connection);
        long version = (long)command.ExecuteScalar()!;
        if (version > Steps.Length)
            throw new InvalidDataException($"The players' file {connection.DataSource} was written by a newer game (version {version}). Update the game.");
        for (long next = version; next < Steps.Length; next++)
        {
            command.CommandText = $"{Steps[next]} PRAGMA user_version = {next + 1};";
            command.ExecuteNonQuery();
        }
    }
}
