using System.Numerics;
using QvEngine.Drawing;
using QvValues;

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

    [Fact]
    public void Triangles_side_by_side_paint_each_pixel_between_them_once()
    {
        const int Count = 720;
        var wheel = new GameObject("wheel").Add<Cell>();
        wheel.Color = Color.White with { A = 0.5f };
        wheel.Corners = [new(0.3f, 0.7f), .. Enumerable.Range(0, Count + 1).Select(static i => Vector2.Transform(new(300, 0), Matrix3x2.CreateRotation(i * MathF.Tau / Count)))];
        using var picture = Snapshot.Take();
        Assert.Single(Enumerable.Range(0, 400 * 400).Select(i => picture.GetPixel(160 + (i % 400), 440 + (i / 400))).Distinct());
    }

    /// <summary>A fan of triangles round its first corner.</summary>
    private sealed class Cell : Graphic
    {
        public Vector2[] Corners { get; set; } = [];

        protected internal override void Draw(DrawList list) => list.Mesh(
            Quarters, [.. Corners.Select(corner => new Vertex(corner, new Vector2(16), Color))], [.. Enumerable.Range(1, Corners.Length - 2).SelectMany(static i => (ushort[])[0, (ushort)i, (ushort)(i + 1)])]);
    }
}
