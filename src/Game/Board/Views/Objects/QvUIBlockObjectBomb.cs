using Game.Board.Views.Gimmicks;
using QvCore.Puzzle.Common;
using QvEngine.Layouts;

namespace Game.Board.Views.Objects;

/// <summary>The coloured bomb, which gets more restless the shorter its fuse is.</summary>
public sealed class QvUIBlockObjectBomb : QvUIBlockObjectCounting
{
    [Bind] private BombBlockSpineAnimation _bomb;

    public void SetBlockInfo(BlockType blockType, BlockTypeExt typeExt, int value)
    {
        ShowBlock(blockType, typeExt, value);
        SetRemainTurn(value);
        _bomb.SetColor(blockType);
        _bomb.SetHP(1);
    }
}
