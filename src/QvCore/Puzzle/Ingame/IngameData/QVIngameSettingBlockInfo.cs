/*
 * Holds plain settable values for one cell of the stage map. The long constructor hands its
 * arguments to Set, which writes them unchecked, so ranges and board limits are up to the caller.
 */
namespace QvCore.Puzzle.Ingame.IngameData;

/// <summary>A block that the stage map puts on a cell. The hit points count for gimmicks only.</summary>
public sealed class QVIngameSettingBlockInfo
{
    /// <summary>
    /// Leaves Hp at 0, while the other constructor and Set give 1 when hp is omitted.
    /// </summary>
    public QVIngameSettingBlockInfo()
    {
    }

    public QVIngameSettingBlockInfo(
        int x, int y, BlockType blockType, BlockTypeExt typeExt, int hp = 1, BlockCoveredType prop = BlockCoveredType.None, int propHP = 0,
        BlockDamagedByAroundType dmgByAroundBlockType = BlockDamagedByAroundType.None, int value2 = 0) =>
        Set(x, y, blockType, typeExt, hp, prop, propHP, dmgByAroundBlockType, value2);

    public int X { get; set; }

    public int Y { get; set; }

    public BlockType BlockType { get; set; }

    public BlockTypeExt BlockTypeExt { get; set; }

    public BlockCoveredType BlockCoveredType { get; set; }

    public int Hp { get; set; }

    public int PropHp { get; set; }

    public BlockDamagedByAroundType dmgByAroundBlockType { get; set; }

    public int Value2 { get; set; }

    /// <summary>
    /// Overwrites all the properties: an omitted argument puts its default back, so a PropHp of 3
    /// becomes 0 when propHP is left out.
    /// </summary>
    public void Set(
        int x, int y, BlockType blockType, BlockTypeExt typeExt, int hp = 1, BlockCoveredType prop = BlockCoveredType.None, int propHP = 0,
        BlockDamagedByAroundType dmgByAroundBlockType = BlockDamagedByAroundType.None, int value2 = 0)
    {
        X = x;
        Y = y;
        BlockType = blockType;
        BlockTypeExt = typeExt;
        Hp = hp;
        BlockCoveredType = prop;
        PropHp = propHP;
        // Without "this." the parameter would be assigned to itself.
        this.dmgByAroundBlockType = dmgByAroundBlockType;
        Value2 = value2;
    }
}
