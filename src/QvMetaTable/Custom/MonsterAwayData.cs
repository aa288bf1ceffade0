namespace QvMetaTable.Custom;

/// <summary>A monster as an enemy.</summary>
public sealed class MonsterAwayData(int tableId, int level, int turn, int[] skillLevels) : AwayData(tableId, level, turn, skillLevels)
{
    /// <summary>A monster whose skills do not rise, as in all stages.</summary>
    public MonsterAwayData(int tableId, int level, int turn) : this(tableId, level, turn, [1, 1, 1])
    {
    }
}
