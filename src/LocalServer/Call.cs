using System.Globalization;
using LocalServer.People;
using LocalServer.Storage;
using QvApiModels.ErrorCodes;
using QvMetaTable;

namespace LocalServer;

/// <summary>One request while it is answered: who asks, what time it is, and the way to everything that is stored.</summary>
internal sealed partial class Call(Realm realm, DateTimeOffset now)
{
    private readonly Dictionary<long, Player> _players = [];
    private List<Action>? _afterCommit;
    private Player? _player;

    public Realm Realm => realm;

    public MetaTableService Tables => realm.Tables;

    /// <summary>The same from the call's start to its end.</summary>
    public DateTimeOffset Now => now;

    /// <summary><see cref="Now"/> in Unix milliseconds, as most records want it.</summary>
    public long NowMs { get; } = now.ToUnixTimeMilliseconds();

    /// <summary>What the machine's clock shows. The game's may be ahead (see <see cref="GameClock"/>).</summary>
    public long MachineMs => realm.Options.Clock.GetUtcNow().ToUnixTimeMilliseconds();

    /// <summary>The number of the day, see <see cref="Calendar"/>.</summary>
    public int Today => Calendar.DayOf(NowMs);

    /// <summary>The chance behind every draw and reward. Nobody can foresee it.</summary>
    public Dice Dice => realm.Options.Dice;

    /// <summary>Whose session made the request.</summary>
    public Player Player
    {
        get => _player ?? throw new Refusal(QvErrorCode.ECA_INVALID_SESSIONID);
        set => _player = value;
    }

    /// <summary>The id of that session. A secret: never to be stored or logged.</summary>
    public string? SessionId { get; set; }

    /// <summary>Real and made-up players, as others see them.</summary>
    public Population People => field ??= new Population(this);

    public Changes Changes { get; } = new();

    /// <summary>A real player, or null: the id may be unknown or that of a made-up one.</summary>
    public Player? FindPlayer(long id)
    {
        if (_players.TryGetValue(id, out Player? known)) return known;
        return Find<Account>(id) is { } account ? _players[id] = new Player(this, id, account) : null;
    }

    /// <summary>What is stored for the whole world under this type, and key if there are several. Changes are saved by themselves.</summary>
    public T World<T>(string key = "") where T : class, new() => realm.Documents.GetOrAdd<T>(key);

    public T World<T>(long key) where T : class, new() => World<T>(KeyOf(key));

    /// <summary>Like <see cref="World{T}(string)"/>, but nothing comes into being: for keys that a client sent.</summary>
    public T? Find<T>(string key) where T : class => realm.Documents.Find<T>(key);

    public T? Find<T>(long key) where T : class => Find<T>(KeyOf(key));

    /// <summary>Like <see cref="Find{T}(long)"/> for something large that is only read: it is not saved, and must not be changed.</summary>
    public T? Peek<T>(long key) where T : class => realm.Documents.Peek<T>(KeyOf(key));

    public void Remove<T>(string key) where T : class => realm.Documents.Remove<T>(key);

    public void Remove<T>(long key) where T : class => Remove<T>(KeyOf(key));

    /// <summary>All that is stored under this type with a number for its key, such as the state of every real player who has one.</summary>
    public List<(long Id, T State)> Every<T>() where T : class =>
        [.. realm.Documents.Keys<T>().Select(key => (long.Parse(key, CultureInfo.InvariantCulture), Find<T>(key)!)).OrderBy(entry => entry.Item1)];

    /// <summary>Something worked out from the tables once, such as an index. It is kept by its type and must not change.</summary>
    public T Derived<T>(Func<MetaTableService, T> make) where T : class => realm.Derived(make);

    /// <summary>For what cannot be taken back, such as a push message: happens only when the call has been stored.</summary>
    public void AfterCommit(Action action) => (_afterCommit ??= []).Add(action);

    /// <summary>What fails now takes nothing back: the answer is given, and the rest still happens.</summary>
    public void Complete()
    {
        foreach (Action action in _afterCommit ?? [])
        {
            try
            {
                action();
            }
            catch (Exception fault)
            {
                realm.Options.LogError($"After a call was stored: {fault}");
            }
        }
    }

    private static string KeyOf(long id) => id.ToString(CultureInfo.InvariantCulture);
}
