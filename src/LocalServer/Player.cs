using LocalServer.Heroes;
using LocalServer.Inventory;
using LocalServer.Postbox;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer;

/// <summary>A real player for the length of one call, and the way to all that is theirs.</summary>
internal sealed partial class Player(Call call, long id, Account account)
{
    public Call Call => call;

    public long Id => id;

    public Account Account => account;

    public int Level => account.Level;

    /// <summary>The highest there is, when an update has taken that of the player's level away.</summary>
    public UserLevelData LevelRow => call.Tables.UserLevelRepository.Get(Level) ?? call.Tables.UserLevelRepository.GetValues()[^1];

    public Bag Bag => field ??= new Bag(this);

    public Energies Energies => field ??= new Energies(this);

    public Roster Heroes => field ??= new Roster(this);

    public Mailbox Mail => field ??= new Mailbox(this);

    /// <summary>What a feature keeps for this player; a new one the first time. Changes are saved by themselves.</summary>
    public T State<T>() where T : class, new() => call.World<T>(id);

    /// <summary>All that fates and other features add to this buff.</summary>
    public float Buff(GlobalBuffType type) =>
        Heroes.FateBuffs.GetValueOrDefault(type) + call.Realm.Routes.Buffs.Sum(source => source(this, type));

    public long NextSlotId() => ++account.LastSlotId;
}
