using System.Numerics;
using QvValues;

namespace QvEngine.Drawing;

/// <summary>Draws a sprite in pieces: corners and edges keep their size, the middle is stretched or repeated, and a part may be left out.</summary>
internal static class SpriteGrid
{
    /// <summary>Above this number of tiles a side something is wrong with a size, and the tiles grow instead.</summary>
    private const int MaxTiles = 64;

    /// <summary>Beyond it a squeezed middle is drawn in slices of this many units.</summary>
    private const float MostSqueezed = 1.1f;
    private const float SliceLength = 2;

    /// <param name="pixelsPerUnit">The sprite's own, or more for thinner edges.</param>
    public static void Draw(DrawList list, Sprite sprite, float pixelsPerUnit, in Matrix3x2 world, Rect rect, Color color,
        ImageMode mode, Rect visible, Blend blend, Effect? effect)
    {
        Span<Piece> columns = stackalloc Piece[MaxTiles + 2];
        Span<Piece> rows = stackalloc Piece[MaxTiles + 2];
        var (source, full, offset, border) = (sprite.Source, sprite.FullSize, sprite.Offset, sprite.Border);
        bool isTiled = mode == ImageMode.Tiled;
        columns = columns[..Split(columns, rect.X, rect.Width, border.X, border.Z, full.X, pixelsPerUnit, isTiled, border.X > 0)];
        rows = rows[..Split(rows, rect.Y, rect.Height, border.W, border.Y, full.Y, pixelsPerUnit, isTiled, false)];
        columns = columns[..Cut(columns, visible.X, visible.MaxX, offset.X, offset.X + source.Width)];
        rows = rows[..Cut(rows, visible.Y, visible.MaxY, full.Y - offset.Y - source.Height, full.Y - offset.Y)];
        foreach (ref readonly var row in rows)
            foreach (ref readonly var column in columns)
            {
                var place = new Rect(column.From, row.From, column.To - column.From, row.To - row.From);
                var texels = new Rect(source.X + column.TexelFrom - offset.X, source.Y + full.Y - row.TexelTo - offset.Y,
                    column.TexelTo - column.TexelFrom, row.TexelTo - row.TexelFrom);
                list.Quad(sprite.Texture, world, place, texels, color, blend, effect);
            }
    }

    /// <summary>
    /// Splits one axis into first border, middle and last border. Borders that do not fit become smaller together. Sprites are even from left
    /// to right, so that a middle that is too wide may be cropped, but get darker from top to bottom.
    /// </summary>
    private static int Split(Span<Piece> pieces, float start, float length, float first, float last, float size, float pixelsPerUnit, bool isTiled, bool crops)
    {
        float shrink = MathF.Min(1, length * pixelsPerUnit / MathF.Max(first + last, 0.001f)) / pixelsPerUnit;
        float from = start + (first * shrink), to = start + length - (last * shrink);
        int count = 0;
        if (first > 0) pieces[count++] = new Piece(start, from, 0, first);
        if (to > from)
        {
            float middle = size - first - last;
            if (!isTiled && crops && middle > (to - from) * pixelsPerUnit)
            {
                // Squeezed, the lines along the edges would be blurred there. Of an even middle a part will do.
                float shown = (to - from) * pixelsPerUnit;
                pieces[count++] = new Piece(from, to, first + ((middle - shown) / 2), first + ((middle + shown) / 2));
                from = to;
            }
            else if (!isTiled && first + last > 0 && middle > (to - from) * pixelsPerUnit * MostSqueezed)
            {
                // It would be drawn from a small copy of the picture, in which the edges have run into what lies round the sprite. Thin slices
                // in the scale of the borders keep the edges clean and still go through all shades of the middle.
                int slices = Math.Clamp((int)((to - from) / SliceLength), 1, MaxTiles);
                float slice = (to - from) / slices, half = slice * pixelsPerUnit / 2;
                for (int i = 0; i < slices; i++)
                {
                    float at = first + (middle * (i + 0.5f) / slices);
                    pieces[count++] = new Piece(from + (i * slice), from + ((i + 1) * slice), at - half, at + half);
                }

                from = to;
            }

            float tile = isTiled && middle > 0 ? MathF.Max(middle / pixelsPerUnit, (to - from) / MaxTiles) : to - from;
            for (float x = from; x < to - 0.01f && count < pieces.Length - 1; x += tile)
            {
                float end = MathF.Min(x + tile, to);
                pieces[count++] = new Piece(x, end, first, first + (middle * (end - x) / tile));
            }
        }

        if (last > 0) pieces[count++] = new Piece(to, start + length, size - last, size);
        return count;
    }

    /// <summary>Leaves out what lies outside the visible part or the painted part of the sprite.</summary>
    private static int Cut(Span<Piece> pieces, float min, float max, float texelMin, float texelMax)
    {
        int count = 0;
        foreach (var piece in pieces)
        {
            float perUnit = (piece.TexelTo - piece.TexelFrom) / (piece.To - piece.From);
            float from = MathF.Max(piece.From, MathF.Max(min, piece.From + ((texelMin - piece.TexelFrom) / perUnit)));
            float to = MathF.Min(piece.To, MathF.Min(max, piece.To - ((piece.TexelTo - texelMax) / perUnit)));
            if (to > from) pieces[count++] = new Piece(from, to, piece.TexelFrom + ((from - piece.From) * perUnit), piece.TexelTo - ((piece.To - to) * perUnit));
        }

        return count;
    }

    /// <summary>A stretch of one axis: in units, and in pixels of the full sprite.</summary>
    private readonly record struct Piece(float From, float To, float TexelFrom, float TexelTo);
}
