using QvValues;

namespace QvEngine.Drawing.Lettering;

/// <summary>
/// Puts a line of text together in memory: first the common shadow, then the common rim, then the letters. So no letter's rim covers its
/// neighbour, and the whole can fade as one.
/// </summary>
internal static class LinePainter
{
    private static uint[] _pixels = new uint[4096];
    private static byte[] _rim = new byte[4096];

    /// <summary>The painted pixels: premultiplied blue, green, red and opacity in this order in memory.</summary>
    public static ReadOnlySpan<uint> Pixels => _pixels;

    public static void Begin(int width, int height)
    {
        int size = width * height;
        if (_pixels.Length < size)
        {
            _pixels = new uint[size + (size / 2)];
            _rim = new byte[_pixels.Length];
        }

        Array.Clear(_pixels, 0, size);
        Array.Clear(_rim, 0, size);
    }

    /// <summary>Adds a letter to the rim.</summary>
    public static void AddRim(GlyphMask mask, int left, int top, int width, int height)
    {
        foreach (var (from, to, count) in new Overlap(mask, left, top, width, height))
            for (int i = 0; i < count; i++)
                if (mask.Coverage[from + i] > _rim[to + i]) _rim[to + i] = mask.Coverage[from + i];
    }

    /// <summary>Paints the collected rim, moved downwards for a shadow.</summary>
    public static void PaintRim(int width, int height, Color color, int down)
    {
        uint packed = Premultiplied.Pack(color);
        for (int from = 0, to = down * width; to < width * height; from++, to++)
            if (_rim[from] != 0) _pixels[to] = Premultiplied.Over(Premultiplied.Scale(packed, _rim[from]), _pixels[to]);
    }

    public static void ClearRim(int width, int height) => Array.Clear(_rim, 0, width * height);

    /// <summary>Paints a letter, with a colour that changes from <paramref name="from"/> to <paramref name="to"/> between two rows. A picture keeps its own colours.</summary>
    public static void PaintGlyph(GlyphMask mask, int left, int top, int width, int height, Color from, Color to, float firstRow, float lastRow)
    {
        if (mask.Colors is { } colors)
        {
            byte opacity = (byte)(from.A * 255);
            foreach (var (source, target, count) in new Overlap(mask, left, top, width, height))
                for (int i = 0; i < count; i++) _pixels[target + i] = Premultiplied.Over(Premultiplied.Scale(colors[source + i], opacity), _pixels[target + i]);
            return;
        }

        uint packed = Premultiplied.Pack(from);
        bool isEven = from == to;
        foreach (var (source, target, count) in new Overlap(mask, left, top, width, height))
        {
            if (!isEven) packed = Premultiplied.Pack(Color.Lerp(from, to, ((target / width) + 0.5f - firstRow) / (lastRow - firstRow)));
            for (int i = 0; i < count; i++)
                if (mask.Coverage[source + i] != 0) _pixels[target + i] = Premultiplied.Over(Premultiplied.Scale(packed, mask.Coverage[source + i]), _pixels[target + i]);
        }
    }

    /// <summary>The rows that a mask and the picture have in common, as places in both and a count of pixels.</summary>
    private struct Overlap(GlyphMask mask, int left, int top, int width, int height)
    {
        private readonly int _skip = Math.Max(0, -left);
        private readonly int _count = Math.Min(mask.Width, width - left) - Math.Max(0, -left);
        private readonly int _end = Math.Min(mask.Height, height - top);
        private int _row = Math.Max(0, -top) - 1;

        public readonly (int From, int To, int Count) Current => ((_row * mask.Width) + _skip, ((top + _row) * width) + left + _skip, _count);

        public readonly Overlap GetEnumerator() => this;

        public bool MoveNext() => ++_row < _end && _count > 0;
    }
}
