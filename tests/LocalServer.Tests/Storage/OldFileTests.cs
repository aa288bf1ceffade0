using System.Text.Json;
using ContentBuilder;
using LocalServer.Storage;
using Microsoft.Data.Sqlite;

namespace LocalServer.Tests.Storage;

/// <summary>
/// A file that players have from an earlier version of the game, with a document of every kind. When a test here fails after a stored class was
/// changed, the class needs a step in <see cref="Migrations"/>; the file stays as it is.
/// </summary>
public sealed class OldFileTests
{
    private static string OldFile => Path.Combine(Repository.FindRoot(), "tests", "LocalServer.Tests", "Storage", "Saves", "version-2.db");

    [Fact]
    public void Every_document_is_read_whole_by_its_class()
    {
        string folder = Directory.CreateTempSubdirectory("old-file").FullName, file = Path.Combine(folder, "players.db");
        File.Copy(OldFile, file);
        Database.Open(file, Assert.Fail).Dispose();
        Assert.Equal(2, VersionOf($"{file}.version-2"));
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

        Assert.Empty(lost);
        Directory.Delete(folder, recursive: true);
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
