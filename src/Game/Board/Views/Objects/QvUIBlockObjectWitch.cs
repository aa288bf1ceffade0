using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Board.Views.Objects;

/// <summary>The witch, with an arrow that tells which way her spell will go.</summary>
public sealed class QvUIBlockObjectWitch : QvUIBlockObjectBlockBase
{
    [Bind] private GameObject _downArrow;
    [Bind] private GameObject _upArrow;

    public void SetBlockInfo(BlockType blockType, int direction)
    {
        ShowBlock(blockType, BlockTypeExt.Witch);
        _downArrow.SetActive(direction == 0);
        _upArrow.SetActive(direction == 1);
    }
}
