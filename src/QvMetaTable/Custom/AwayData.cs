namespace QvMetaTable.Custom;

/// <summary>An enemy of a battle before it enters the field.</summary>
public abstract class AwayData(int tableId, int level, int turn, int[] skillLevels)
{
    /// <summary>The monster or the hero.</summary>
    public int TableId { get; } = tableId;

    public int Level { get; } = level;

    /// <summary>How many turns pass before the enemy first acts.</summary>
    public int Turn { get; } = turn;

    public int[] SkillLevels { get; } = skillLevels;
}
