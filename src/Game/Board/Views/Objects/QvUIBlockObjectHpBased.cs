/*
 * Remembers the kind given to SetBlockInfo, so that later hits need only pass the new hit points
 * to SetHP.
 */
using QvCore.Puzzle.Common;

namespace Game.Board.Views.Objects;

/// <summary>Stones, crates and logs, whose picture tells how many hits they still take.</summary>
public sealed class QvUIBlockObjectHpBased : QvUIBlockObjectBlockBase
{
    private BlockType _blockType = BlockType.Gimmick;
    private BlockTypeExt _blockTypeExt;
    private BlockDamagedByAroundType _dmgType;

    public void SetBlockInfo(BlockType blockType, BlockTypeExt blockTypeExt, int hp, BlockDamagedByAroundType dmgType)
    {
        _blockType = blockType;
        _blockTypeExt = blockTypeExt;
        _dmgType = dmgType;
        SetHP(hp);
    }

    /// <summary>
    /// Picks the sprite anew from the remembered kind, so SetBlockInfo has to come first; ShowHit
    /// then compares with the previous points.
    /// </summary>
    public void SetHP(int hp)
    {
        ShowBlock(_blockType, _blockTypeExt, hp, _dmgType);
        ShowHit(hp);
    }
}
