using QvMetaTable.Custom;

namespace Game.Battle.Units;

/// <summary>A hero of another player before the battle.</summary>
public class HeroAwayData(int tableId, int level, int turn, int[] skillLevels, int costumeMetaId, int promoteCount, Stat stat)
    : AwayData(tableId, level, turn, skillLevels)
{
    public int CostumeMetaId { get; } = costumeMetaId;

    public int PromoteCount { get; } = promoteCount;

    public Stat Stat { get; } = stat;
}
