using QvCore.Puzzle.Common;

namespace Game.Board.Views.Objects;

/// <summary>The clown, who curses a hero when his turns are over.</summary>
public sealed class QvUIBlockObjectClown : QvUIBlockObjectCounting
{
    protected override bool WarnsByColor => true;

    public void SetBlockInfo(BlockType blockType, BlockTypeExt typeExt, int value)
    {
        ShowBlock(blockType, typeExt, value);
        SetRemainTurn(value);
    }
}
