using Game.Board.Views.Gimmicks;
using QvCore.Puzzle.Common;

namespace Game.Board.Views.Objects;

/// <summary>A gun that fires once a turn until its shots are spent.</summary>
public class QvUIBlockObjectTurnGimimck : QvUIBlockObjectCounting
{
    public int CurHP { get; private set; }

    public virtual void SetBlockInfo(BlockType blockType, BlockTypeExt typeExt, int value)
    {
        ShowBlock(blockType, typeExt, value);
        SetRemainTurn(value);
        SetHP(value);
    }

    /// <summary>Below 1 the gun is gone after the next thing that it plays.</summary>
    public void SetHP(int hp)
    {
        CurHP = hp;
        if (GimmickBlockSpineAnimation != null) GimmickBlockSpineAnimation.SetHP(hp);
    }
}
