/*
 * Shows a swamp block with eight images that join it to the swamp around it. SetBlockInfo draws
 * the block and its hit points, and SetNeighborInfo switches each join on or off. A reset hides
 * all the joins, so the neighbours have to be given after it.
 */
using QvCore.Puzzle.Common;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Board.Views.Objects;

/// <summary>Slime that flows together with the slime beside it.</summary>
public sealed class QvUIBlockObjectSwamp : QvUIBlockObjectBlockBase
{
    [Bind] private Image _left;
    [Bind] private Image _right;
    [Bind] private Image _top;
    [Bind] private Image _bottom;
    [Bind] private Image _leftTop;
    [Bind] private Image _rightTop;
    [Bind] private Image _leftBottom;
    [Bind] private Image _rightBottom;

    public void SetBlockInfo(BlockType blockType, BlockTypeExt typeExt, int hp)
    {
        ShowBlock(blockType, typeExt, hp);
        ShowHit(hp);
    }

    /// <param name="grid">Three columns from the left, each of three cells from the top: above 0 where there is swamp.</param>
    public void SetNeighborInfo(int[][]? grid)
    {
        // A null grid, or one with too few columns or cells, leaves the joins as they are.
        if (grid is not [{ Length: >= 3 } west, { Length: >= 3 } middle, { Length: >= 3 } east, ..]) return;
        _left.Enabled = west[1] > 0;
        _right.Enabled = east[1] > 0;
        _top.Enabled = middle[0] > 0;
        _bottom.Enabled = middle[2] > 0;
        // A corner needs its diagonal cell and both sides beside it, so the sides are set first.
        // With west[0] = 1, west[1] = 1 and middle[0] = 0, the left top corner stays off.
        _leftTop.Enabled = west[0] > 0 && _left.Enabled && _top.Enabled;
        _rightTop.Enabled = east[0] > 0 && _right.Enabled && _top.Enabled;
        _leftBottom.Enabled = west[2] > 0 && _left.Enabled && _bottom.Enabled;
        _rightBottom.Enabled = east[2] > 0 && _right.Enabled && _bottom.Enabled;
    }

    protected override void Do_ResetInfo()
    {
        base.Do_ResetInfo();
        foreach (var edge in (ReadOnlySpan<Image>)[_left, _right, _top, _bottom, _leftTop, _rightTop, _leftBottom, _rightBottom]) edge.Enabled = false;
    }
}
