using QvMetaTable.CsvSerializer;
using QvMetaTable.Interface;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A phase of a guild raid boss. The raid level counts on from phase to phase.</summary>
[CsvObject]
public sealed partial class GuildRaidBossData : IBossPhase
{
    public int Id { get; init; }

    /// <summary>Row of guild_raid_boss_list_data.</summary>
    [RowKey("guild_raid_boss_list_data")] public int RaidBossId { get; init; }
    [RowKey("monster_data")] public int MonsterId { get; init; }

    /// <summary>How many raid levels the phase lasts.</summary>
    public int EndLevel { get; init; }

    /// <summary>The weak point in each column of the board, as a row from 1.</summary>
    public int Weak1 { get; init; }
    public int Weak2 { get; init; }
    public int Weak3 { get; init; }
    public int Weak4 { get; init; }
    public int Weak5 { get; init; }
    public int Weak6 { get; init; }
    public int Weak7 { get; init; }
}
