using System.Numerics;
using ContentBuilder.Atlases;
using SkiaSharp;

namespace ContentBuilder.Figures.Puppets;

/// <summary>A net over a bending picture. Each of its points follows one joint or two neighbours.</summary>
internal sealed class PartMesh
{
    private const float Cell = 9;
    private const int Clear = 3;

    /// <summary>A point: its place as painted, and the joints that it follows.</summary>
    public sealed record Point(Vector2 Painted, (Joint Joint, float Share)[] Follows)
    {
        /// <summary>The place when the figure stands.</summary>
        public Vector2 Standing
        {
            get
            {
                var place = Vector2.Zero;
                foreach (var (joint, share) in Follows)
                {
                    var at = joint.Stand.MapPoint(Painted.X, Painted.Y);
                    place += new Vector2(at.X, at.Y) * share;
                }

                return place;
            }
        }
    }

    private readonly Dictionary<(int, int), int> _numbers = [];

    public List<Point> Points { get; } = [];

    public List<int> Triangles { get; } = [];

    /// <param name="part">The part.</param>
    /// <param name="picture">Its pixels.</param>
    /// <param name="area">What the whole picture shows.</param>
    /// <param name="density">Its pixels for each unit.</param>
    public PartMesh(Part part, Cutout picture, SKRect area, float density)
    {
        var visible = picture.Visible;
        int columns = Cells(visible.Width / density), rows = Cells(visible.Height / density);
        float width = visible.Width / density / columns, height = visible.Height / density / rows;
        var corner = new Vector2(area.Left + (visible.Left / density), area.Top + (visible.Top / density));
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                var cell = new SKRectI((int)(column * width * density), (int)(row * height * density), (int)MathF.Ceiling((column + 1) * width * density), (int)MathF.Ceiling((row + 1) * height * density));
                if (IsClear(picture.Bitmap, SKRectI.Intersect(cell, picture.Bitmap.Info.Rect))) continue;
                int a = Number(column, row), b = Number(column + 1, row), c = Number(column + 1, row + 1), d = Number(column, row + 1);
                Triangles.AddRange([a, b, c, a, c, d]);
            }

        int Number(int column, int row)
        {
            if (_numbers.TryGetValue((column, row), out int known)) return known;
            var place = corner + new Vector2(column * width, row * height);
            Points.Add(new Point(place, Share(part.Anchors, place)));
            return _numbers[(column, row)] = Points.Count - 1;
        }
    }

    private static int Cells(float length) => Math.Max(1, (int)MathF.Round(length / Cell));

    private static bool IsClear(SKBitmap bitmap, SKRectI cell)
    {
        var pixels = bitmap.GetPixelSpan();
        for (int y = cell.Top; y < cell.Bottom; y++)
            for (int x = cell.Left; x < cell.Right; x++)
                if (pixels[(y * bitmap.RowBytes) + (x * 4) + 3] > Clear) return false;
        return true;
    }

    /// <summary>Finds the place on the line through the anchors that is nearest, and shares the point between the two round it.</summary>
    private static (Joint Joint, float Share)[] Share(Anchor[] anchors, Vector2 place)
    {
        var (best, at, way) = (float.MaxValue, 0, 0f);
        for (int i = 0; i + 1 < anchors.Length; i++)
        {
            Vector2 from = new(anchors[i].X, anchors[i].Y), step = new Vector2(anchors[i + 1].X, anchors[i + 1].Y) - from;
            float along = Math.Clamp(Vector2.Dot(place - from, step) / step.LengthSquared(), 0, 1);
            float distance = Vector2.DistanceSquared(place, from + (step * along));
            if (distance < best) (best, at, way) = (distance, i, along);
        }

        way = way * way * (3 - (2 * way));
        if (way <= .001f || anchors.Length == 1) return [(anchors[at].Joint, 1)];
        return way >= .999f ? [(anchors[at + 1].Joint, 1)] : [(anchors[at].Joint, 1 - way), (anchors[at + 1].Joint, way)];
    }
}
