namespace Game.Battle.Units;

/// <summary>A defender in a guild war before the battle.</summary>
public sealed class WarMemberAwayData(
    int tableId, int level, int turn, int[] skillLevels, int costumeMetaId, int promoteCount, Stat stat, long currentHp)
    : HeroAwayData(tableId, level, turn, skillLevels, costumeMetaId, promoteCount, stat)
{
    public long CurrentHp { get; } = currentHp;
}
