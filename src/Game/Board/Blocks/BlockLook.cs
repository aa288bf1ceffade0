using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace Game.Board.Blocks;

/// <summary>All values of a block that decide how it is drawn.</summary>
public readonly record struct BlockLook(BlockType BlockType, BlockTypeExt BlockTypeExt)
{
    public static BlockLook Empty => new(BlockType.Empty, BlockTypeExt.Normal);

    public BlockCoveredType BlockCoveredType { get; init; }
    public BlockDamagedByAroundType DamagedByAroundType { get; init; }
    public int PropCurrHP { get; init; }
    public int CurrHp { get; init; }
    public int GimmickDataValue01 { get; init; }
    public int GimmickDataValue02 { get; init; }
    public int GimmickDataValue03 { get; init; }
    public int GimmickCurrValue01 { get; init; }
    public int GimmickCurrValue02 { get; init; }
    public int GimmickCurrValue03 { get; init; }

    /// <summary>False for an empty cell and for a hole in the board.</summary>
    public bool IsDrawn => BlockType is not (BlockType.Empty or BlockType.Unusable);

    /// <summary>The cover that is still there.</summary>
    public BlockCoveredType Cover => PropCurrHP < 1 ? BlockCoveredType.None : BlockCoveredType;

    /// <summary>Whether a player could not tell the two apart. The rules leave old values behind in fields that a kind does not use.</summary>
    public bool IsDrawnLike(in BlockLook other)
    {
        if (BlockType != other.BlockType || BlockTypeExt != other.BlockTypeExt || Cover != other.Cover) return false;
        if (Cover != BlockCoveredType.None && PropCurrHP != other.PropCurrHP) return false;
        return BlockTypeExt switch
        {
            _ when BlockKinds.Of(BlockTypeExt).IsSturdy => CurrHp == other.CurrHp,
            BlockTypeExt.RotatingCanon => GimmickCurrValue02 == other.GimmickCurrValue02,
            _ when QV3MBlockUtil.IsCreateTurnNotDecreaseTurnBlock(BlockTypeExt) || !QV3MBlockUtil.IsHpBlockType(BlockTypeExt) =>
                GimmickCurrValue01 == other.GimmickCurrValue01,
            _ => true,
        };
    }

    public static BlockLook Of(QV3MBlockExtInfo info) => new(info.BlockType, info.BlockExtType)
    {
        BlockCoveredType = info.BlockCoveredType,
        DamagedByAroundType = info.DamagedByAroundType,
        PropCurrHP = info.PropCurrHP,
        CurrHp = info.CurrHP,
        GimmickDataValue01 = info.GimmickDataValue01,
        GimmickDataValue02 = info.GimmickDataValue02,
        GimmickDataValue03 = info.GimmickDataValue03,
        GimmickCurrValue01 = info.GimmickCurrValue01,
        GimmickCurrValue02 = info.GimmickCurrValue02,
        GimmickCurrValue03 = info.GimmickCurrValue03,
    };

    public static BlockLook Of(QV3MBlock block) => new(block.GetBlockType(), block.GetBlockTypeExt())
    {
        BlockCoveredType = block.GetBlockCoveredType(),
        DamagedByAroundType = block.GetBlockDamageByAroundType(),
        PropCurrHP = block.PropCurrHP,
        CurrHp = block.CurrHp,
        GimmickDataValue01 = block.GimmickDataValue01,
        GimmickDataValue02 = block.GimmickDataValue02,
        GimmickDataValue03 = block.GimmickDataValue03,
        GimmickCurrValue01 = block.GimmickCurrTurn,
        GimmickCurrValue02 = block.GimmickCurrValue02,
        GimmickCurrValue03 = block.GimmickCurrValue03,
    };
}
