using System.Collections.Concurrent;
using LocalServer.People;
using LocalServer.Push;
using LocalServer.Storage;
using Microsoft.Data.Sqlite;
using QvMetaTable;

namespace LocalServer;

/// <summary>One world with its players. Calls take turns in it, so that no rule has to think of another one running.</summary>
internal sealed class Realm(MetaTableService tables, Routes routes, Database database, ServerOptions options) : IDisposable
{
    private readonly Lock _turn = new();
    private readonly ConcurrentDictionary<Type, object> _derived = new();
    private readonly Copies _copies = new(options.DatabaseFile);
    private ClockReading _stored = database.ReadClock();
    private bool _closed;

    public MetaTableService Tables => tables;

    public Routes Routes => routes;

    public Database Database => database;

    public Documents Documents { get; } = new(database);

    public PushHub Push { get; } = new();

    public ServerOptions Options => options;

    public Crowd Crowd { get; } = new(tables);

    public GameClock Clock { get; } = new(options.Clock, database.ReadClock());

    /// <summary>Does the work as one transaction: all of it is stored before this returns, or, when it throws, none.</summary>
    public T Run<T>(Func<Call, T> work)
    {
        lock (_turn)
        {
            ObjectDisposedException.ThrowIf(_closed, this);
            var call = new Call(this, TellTime());
            T result;
            try
            {
                result = work(call);
                Documents.Commit(call.Changes);
            }
            catch
            {
                Documents.Abandon();
                throw;
            }

            call.Complete();
            return result;
        }
    }

    public T Derived<T>(Func<MetaTableService, T> make) where T : class =>
        (T)_derived.GetOrAdd(typeof(T), static (_, from) => from.make(from.tables), (make, tables));

    /// <summary>For what nobody could bring back if the file were damaged later today.</summary>
    public void KeepCopy() => Keep(_copies.KeepLatest);

    public void Dispose()
    {
        lock (_turn)
        {
            if (_closed) return;
            _closed = true;
            KeepCopy();
            Keep(static file => file.EmptyLog());
            database.Dispose();
        }
    }

    /// <summary>Days and seasons begin on whole minutes, so the file need not know the time more exactly.</summary>
    private DateTimeOffset TellTime()
    {
        ClockReading time = Clock.Read();
        if (time.Game / Calendar.Minute != _stored.Game / Calendar.Minute)
        {
            if (_stored.Machine != 0 && Calendar.DayOf(time.Game) != Calendar.DayOf(_stored.Game)) Keep(_copies.KeepDay);
            if (_stored.Machine != 0 && time.Machine - _stored.Machine >= FalseDate.Leap) Keep(file => _copies.KeepLeap(file, before: _stored, after: time));
            Store(time);
        }

        return time.Now;
    }

    /// <summary>Without room on the disk the next call tries again: one can still look at everything, and whatever has to be stored fails by itself.</summary>
    private void Store(ClockReading time)
    {
        try
        {
            database.WriteClock(time);
            _stored = time;
        }
        catch (SqliteException fault) when (SaveObstacles.Of(fault) == SaveObstacle.DiskFull)
        {
            options.LogError($"The time could not be stored: {fault.Message}");
        }
    }

    /// <summary>A copy that cannot be written must not stop anybody from playing.</summary>
    private void Keep(Action<Database> copy)
    {
        try
        {
            copy(database);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or SqliteException)
        {
            options.LogError($"A copy of the players' file could not be written: {fault.Message}");
        }
    }
}
