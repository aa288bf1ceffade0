using System.Text.Json;
using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;

namespace LocalServer.Storage;

/// <summary>The SQLite file. All SQL of the server stands here and in <see cref="Migrations"/>. One caller at a time.</summary>
internal sealed class Database : IDisposable
{
    /// <summary>A commit survives the death of the program; a power cut may cost those of the last second (see <see cref="FlushSoon"/>), but never half of one.</summary>
    private const string Quick = "PRAGMA synchronous = NORMAL";

    /// <summary>A commit, and all before it, is on the disk when it returns.</summary>
    private const string SafeFromPowerCuts = "PRAGMA synchronous = FULL";

    private readonly SqliteConnection _connection;
    private readonly Dictionary<string, SqliteCommand> _prepared = [];
    private bool _isFlushDue;

    private Database(SqliteConnection connection) => _connection = connection;

    /// <summary>What had to be done before the file could be opened, for its players to hear.</summary>
    public SaveRescue Rescue { get; private set; }

    /// <summary>For tests that listen to what SQLite does.</summary>
    public SQLitePCL.sqlite3 Handle => _connection.Handle!;

    /// <summary>How many <see cref="Migrations"/> the file has run: 0 when it has just come into being.</summary>
    public int Version
    {
        get => (int)(long)Command("PRAGMA user_version").ExecuteScalar()!;
        set => Run($"PRAGMA user_version = {value}");
    }

    /// <summary>Opens the file, or the newest sound copy in its place.</summary>
    public static Database Open(string file, Action<string> logError)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        Privacy.Restore(file, logError);
        var copies = new Copies(file);
        try
        {
            return Open(file, copies);
        }
        catch (DamagedFileException fault)
        {
            SaveRescue rescue = copies.Restore() ? SaveRescue.Restored : SaveRescue.BegunAnew;
            logError($"{fault.Message} It was set aside: {rescue}.");
            Database database = Open(file, copies);
            database.Rescue = rescue;
            return database;
        }
    }

    /// <summary>Whether a copy can take the place of the players' file.</summary>
    public static bool IsSound(string file)
    {
        using Database? copy = OpenCopy(file);
        return copy?.Version > 0;
    }

    /// <summary>Opens a copy as it is, or null when it cannot be read.</summary>
    public static Database? OpenCopy(string file)
    {
        try
        {
            return Connect(file);
        }
        catch (IOException)
        {
            return null;
        }
    }

    /// <summary>Reads all of it on the way, so damage that nobody has noticed yet stops it.</summary>
    public void CopyTo(string file)
    {
        Privacy.Begin(file);
        Execute("VACUUM INTO $1", file);
    }

    /// <summary>
    /// Brings the log into the file. SQLite leaves it beside one that was replaced meanwhile, as by a folder that several computers share, and the next
    /// start would write it into that one.
    /// </summary>
    public void EmptyLog() => Run("PRAGMA wal_checkpoint(TRUNCATE)");

    public byte[]? ReadDocument(string kind, string key) =>
        (byte[]?)Command("SELECT json FROM document WHERE kind = $1 AND key = $2", kind, key).ExecuteScalar();

    public List<string> ReadKeys(string kind) => Rows(Command("SELECT key FROM document WHERE kind = $1", kind), static row => row.GetString(0));

    public byte[]? ReadAnswer(long playerId, string endpoint, string transactionId) =>
        (byte[]?)Command("SELECT body FROM answer WHERE player = $1 AND endpoint = $2 AND transaction_id = $3", playerId, endpoint, transactionId).ExecuteScalar();

    /// <summary>What the ledger says that a player has: all changes added up, by kind and id.</summary>
    public List<(int Type, int Id, long Sum)> ReadBalances(long playerId) =>
        Rows(Command("SELECT type, meta_id, SUM(change) FROM ledger WHERE player = $1 GROUP BY type, meta_id", playerId),
            static row => (row.GetInt32(0), row.GetInt32(1), row.GetInt64(2)));

    public ClockReading ReadClock() => Rows(Command("SELECT game, machine, before_leap FROM clock"),
        static row => new ClockReading(row.GetInt64(0), row.GetInt64(1), row.GetInt64(2)))[0];

    public void WriteClock(ClockReading time) => Execute("UPDATE clock SET game = $1, machine = $2, before_leap = $3", time.Game, time.Machine, time.BeforeLeap);

    /// <summary>All documents as the file has them, whatever their class is now.</summary>
    public List<(string Kind, string Key, JsonObject Document)> ReadAll() => Rows(Command("SELECT kind, key, json FROM document"),
        static row => (row.GetString(0), row.GetString(1), JsonNode.Parse(row.GetFieldValue<byte[]>(2))!.AsObject()));

    /// <summary>Changes all times after one by as much: in documents by what is handed over, in the other tables by itself.</summary>
    /// <param name="changeDocument">Gets a document with its kind and key.</param>
    public void MoveBack(Action<string, string, JsonObject> changeDocument, long after, long back, ClockReading clock) => InTransaction(() =>
    {
        foreach ((string kind, string key, JsonObject document) in ReadAll())
        {
            changeDocument(kind, key, document);
            Replace(kind, key, document);
        }

        Execute("UPDATE answer SET at = at - $2 WHERE at > $1", after, back);
        Execute("UPDATE ledger SET at = at - $2 WHERE at > $1", after, back);
        WriteClock(clock);
    });

    /// <summary>Changes documents as the file has them, whatever their class is now. Only for before the first one is fetched.</summary>
    public void Rewrite(string kind, Action<JsonObject> change)
    {
        foreach ((string key, byte[] json) in Rows(Command("SELECT key, json FROM document WHERE kind = $1", kind), static row => (row.GetString(0), row.GetFieldValue<byte[]>(1))))
        {
            JsonObject document = JsonNode.Parse(json)!.AsObject();
            change(document);
            Replace(kind, key, document);
        }
    }

    /// <summary>For statements without values, which are the same for every file.</summary>
    public void Run(string sql)
    {
        using var command = new SqliteCommand(sql, _connection);
        command.ExecuteNonQuery();
    }

    public void ForgetAnswers(long playerId, long before) => Execute("DELETE FROM answer WHERE player = $1 AND at < $2", playerId, before);

    public void Write(Changes changes)
    {
        if (!changes.MustBeOnDisk)
        {
            InTransaction(() => Store(changes));
            if (Interlocked.Exchange(ref _isFlushDue, true)) return;
            string log = $"{_connection.DataSource}-wal";
            _ = Task.Run(() => FlushSoon(log));
            return;
        }

        Run(SafeFromPowerCuts);
        try
        {
            InTransaction(() => Store(changes));
        }
        finally
        {
            Run(Quick);
        }
    }

    public void Dispose()
    {
        foreach (SqliteCommand command in _prepared.Values) command.Dispose();
        _connection.Dispose();
    }

    private static Database Open(string file, Copies copies)
    {
        if (new FileInfo(file) is not { Exists: true, Length: > 0 } && copies.Any) throw new DamagedFileException($"The players' file {file} is gone or empty.");
        Privacy.Begin(file);

        // SQLite looks at every page, in an order in which a hard disk that was just switched on would jump for each. This must end before it opens
        // the file: whoever closes it gives up the locks of the whole program.
        using (FileStream whole = File.OpenRead(file)) whole.CopyTo(Stream.Null);
        Database database = Connect(file);
        try
        {
            int version = database.Version;
            if (version > Migrations.Newest) throw new NewerFileException($"The players' file {file} was written by a newer game (version {version}). Update the game.");
            if (version > 0 && version < Migrations.Newest) copies.KeepVersion(database, version);
            database.InTransaction(() => Migrations.Apply(database));
            return database;
        }
        catch
        {
            database.Dispose();
            throw;
        }
    }

    private static Database Connect(string file)
    {
        var settings = new SqliteConnectionStringBuilder { DataSource = file, Pooling = false, DefaultTimeout = 2 };
        var database = new Database(new SqliteConnection(settings.ToString()));
        try
        {
            database._connection.Open();
            // Documents are kept in memory, so a second server on this file would overwrite them with stale ones: it must not get in.
            database.Execute("PRAGMA locking_mode = EXCLUSIVE");
            database.Execute("PRAGMA journal_mode = WAL");
            database.Run(Quick);
            database.Check();
            return database;
        }
        catch (SqliteException fault)
        {
            database.Dispose();
            throw fault.SqliteErrorCode is SQLitePCL.raw.SQLITE_CORRUPT or SQLitePCL.raw.SQLITE_NOTADB
                ? new DamagedFileException($"The players' file {file} is damaged. {fault.Message}", fault)
                : new IOException($"The players' file {file} cannot be opened. Is the game running already? {fault.Message}", fault);
        }
        catch
        {
            database.Dispose();
            throw;
        }
    }

    private static List<T> Rows<T>(SqliteCommand command, Func<SqliteDataReader, T> read)
    {
        var rows = new List<T>();
        using SqliteDataReader reader = command.ExecuteReader();
        while (reader.Read()) rows.Add(read(reader));
        return rows;
    }

    /// <summary>
    /// The first look finds broken pages, and documents that their index has lost, in whose place new and empty ones would be stored. The second finds
    /// zeros in the middle of a document, which SQLite takes for its text.
    /// </summary>
    private void Check()
    {
        string fault = (string)Command("PRAGMA integrity_check(1)").ExecuteScalar()!;
        if (fault == "ok" && Version > 0)
            fault = (string?)Command("SELECT kind || ' ' || key FROM document WHERE NOT json_valid(CAST(json AS TEXT)) LIMIT 1").ExecuteScalar() ?? "ok";
        if (fault != "ok") throw new DamagedFileException($"The players' file {_connection.DataSource} is damaged: {fault}.");
    }

    /// <summary>Brings SQLite's log to the disk while nobody waits. The system by itself takes half a minute for that, and longer where it saves power.</summary>
    private async Task FlushSoon(string log)
    {
        await Task.Delay(1000);
        // Before the flush, so that a commit during it gets one of its own.
        _isFlushDue = false;
        try
        {
            using var file = File.OpenHandle(log, FileMode.Open, FileAccess.ReadWrite, FileShare.ReadWrite | FileShare.Delete);
            RandomAccess.FlushToDisk(file);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // It went when the players' file was closed, for which SQLite flushes. Whatever else is wrong, SQLite meets at its own next flush.
        }
    }

    private void Store(Changes changes)
    {
        foreach ((string kind, string key, byte[]? json) in changes.Documents)
        {
            if (json == null) Execute("DELETE FROM document WHERE kind = $1 AND key = $2", kind, key);
            else Execute("INSERT OR REPLACE INTO document (kind, key, json) VALUES ($1, $2, $3)", kind, key, json);
        }

        foreach (LedgerLine line in changes.Ledger)
        {
            Execute("INSERT INTO ledger (player, at, reason, type, meta_id, change) VALUES ($1, $2, $3, $4, $5, $6)",
                line.PlayerId, line.At, (int)line.Reason, (int)line.Type, line.MetaId, line.Change);
        }

        foreach (KeptAnswer answer in changes.Answers)
        {
            Execute("INSERT INTO answer (player, endpoint, transaction_id, at, body) VALUES ($1, $2, $3, $4, $5)",
                answer.PlayerId, answer.Endpoint, answer.TransactionId, answer.At, answer.Body);
        }
    }

    private void Replace(string kind, string key, JsonObject document) =>
        Execute("UPDATE document SET json = $3 WHERE kind = $1 AND key = $2", kind, key, JsonSerializer.SerializeToUtf8Bytes(document));

    private void InTransaction(Action work)
    {
        Execute("BEGIN IMMEDIATE");
        try
        {
            work();
            Execute("COMMIT");
        }
        catch
        {
            // After some faults, such as a full disk, SQLite has rolled back by itself.
            if (SQLitePCL.raw.sqlite3_get_autocommit(_connection.Handle) == 0) Execute("ROLLBACK");
            throw;
        }
    }

    private void Execute(string sql, params ReadOnlySpan<object> values) => Command(sql, values).ExecuteNonQuery();

    private SqliteCommand Command(string sql, params ReadOnlySpan<object> values)
    {
        if (!_prepared.TryGetValue(sql, out SqliteCommand? command))
        {
            _prepared[sql] = command = new SqliteCommand(sql, _connection);
            for (int i = 1; i <= values.Length; i++) command.Parameters.Add(new SqliteParameter($"${i}", null));
        }

        for (int i = 0; i < values.Length; i++) command.Parameters[i].Value = values[i];
        return command;
    }
}
