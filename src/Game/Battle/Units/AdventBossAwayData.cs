using QvMetaTable.Custom;

namespace Game.Battle.Units;

/// <summary>The boss of an advent raid before the battle, with the health that is left of earlier ones.</summary>
public sealed class AdventBossAwayData(int tableId, int level, int turn, int listId, long currentHp, long maxHp) : AwayData(tableId, level, turn, [])
{
    public int ListId { get; } = listId;

    public long CurrentHp { get; } = currentHp;

    public long MaxHp { get; } = maxHp;
}
