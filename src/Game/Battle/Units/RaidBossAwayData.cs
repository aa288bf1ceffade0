using QvMetaTable.Custom;

namespace Game.Battle.Units;

/// <summary>The boss of a guild's raid before the battle, with the health that is left of earlier ones.</summary>
public sealed class RaidBossAwayData(int tableId, int level, int turn, int bossId, long currentHp, long maxHp) : AwayData(tableId, level, turn, [])
{
    public int BossId { get; } = bossId;

    public long CurrentHp { get; } = currentHp;

    public long MaxHp { get; } = maxHp;
}
