using System.Numerics;
using QvEngine.Drawing;

namespace QvEngine.Tests.Drawing;

public sealed class MeshTests : PictureTest
{
    /// <summary>The cells of a figure's bending parts are like this whenever they pass through the upright.</summary>
    [Theory]
    [InlineData(0.002f)]
    [InlineData(-0.002f)]
    public void A_cell_whose_level_edges_lean_different_ways_leaves_no_hole(float lean)
    {
        new GameObject("cell").Add<Cell>().Corners = [new(-20, 20 + lean), new(20, 20), new(20, -20), new(-20, -20 - lean)];
        Assert.Equal("FF0000 FF0000", Look((-10, -10), (10, 10)));
    }

    private sealed class Cell : Graphic
    {
        public Vector2[] Corners { get; set; } = [];

        protected internal override void Draw(DrawList list) =>
            list.Mesh(Quarters, [.. Corners.Select(corner => new Vertex(corner, new Vector2(16), Color))], [0, 1, 2, 0, 2, 3]);
    }
}
