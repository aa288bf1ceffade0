/*
 * Pins down how cells map to places and back, how large blocks are centred, how a wanted global
 * scale is reached below a scaled parent, and that a big board fits the screen. Only the last test
 * needs a running board; the others work on a bare calculator or two objects.
 */
using System.Numerics;
using Game.Board;
using QvEngine;

namespace Battle.Tests.Board;

public class CellGeometryTest
{
    [Theory]
    [InlineData(7, 5, 0, 0, -234, 156)]
    [InlineData(7, 5, 6, 4, 234, -156)]
    [InlineData(7, 5, 0.5f, 2, -195, 0)]
    [InlineData(4, 4, 1, 1, -39, 39)]       // an even board has no cell in its middle
    public void Cells_lie_around_the_origin_with_row_0_on_top(int width, int height, float x, float y, float localX, float localY)
    {
        // With 7 by 5 cells of 78, cell (0, 0) lies at ((0 - 3) * 78, (2 - 0) * 78) = (-234, 156),
        // as y grows upwards. With 4 columns the middle is 1.5, so column 1 lies at -39.
        var cells = new QvPuzzleCellPosCalculator();
        cells.SetData(width, height, 78, 78);
        Assert.Equal(new Vector2(localX, localY), cells.ConvertCellPosToLocalPosition(x, y));
        Assert.Equal(new Vector2(x, y), cells.ConvertLocalPosToCellPos(new Vector2(localX, localY)));
    }

    /// <summary>Halves of odd cells are rounded down.</summary>
    [Fact]
    public void Large_blocks_lie_between_their_cells()
    {
        var cells = new QvPuzzleCellPosCalculator();
        cells.SetData(7, 5, 77, 77);
        Assert.Equal(new Vector2(38, -38), cells.Convert2x2UILTLocalPosTo2x2UICenterLocalPos(0, 0));
        Assert.Equal(new Vector2(38, 0), cells.Convert1x2UILTLocalPosTo1x2UICenterLocalPos(0, 0));
        // Half a cell of 77 stays 38.5 here. The middle cell is centred on the origin, so this is
        // its upper left corner.
        Assert.Equal(new Vector2(-38.5f, 38.5f), cells.ConvertCellPosToLocalPositionForDeco(3, 2));
    }

    [Fact]
    public void An_object_can_be_as_large_on_the_screen_as_one_wants()
    {
        var (parent, child) = (new GameObject("parent"), new GameObject("child"));
        (parent.Transform.Scale, parent.Transform.Rotation, child.Transform.Position) = (new Vector2(2, 4), 30, new Vector2(5, 5));
        QvTransform.SetParent(parent.Transform, child.Transform);
        // The parent's scale is divided out: 3 / 2 = 1.5 and 2 / 4 = 0.5. The child's earlier
        // position of (5, 5) is gone, as it ends at its parent's origin.
        QvTransform.SetGlobalScale(child.Transform, new Vector2(3, 2));
        Assert.Equal((new Vector2(1.5f, 0.5f), Vector2.Zero), (child.Transform.Scale, child.Transform.LocalPosition));
    }

    [Fact]
    public void The_largest_board_is_scaled_to_fit_the_screen()
    {
        using var rig = new BoardRig();
        rig.Start(Stages.Fireworks());
        Vector2 corner = rig.Puzzle.CellPosCalculator.ConvertCellPosToWorldPosition(-0.5f, -0.5f);
        // Half a cell before cell 0 is the board's outer edge, which must be on the screen but not
        // shrunk towards its centre.
        Assert.InRange(corner.X, -Screen.Width / 2, -Screen.Width / 4);
        Assert.Null(rig.FindDrift());
    }
}
