using System.Runtime.InteropServices;
using QvValues;

namespace QvEngine.Drawing.Lettering;

/// <summary>The painted picture of one line, or of a part of a very long one, kept until the text, its look or its size in pixels changes.</summary>
internal sealed class LinePicture
{
    /// <summary>Clear pixels all round, or a text that is drawn while it grows or shrinks shows specks of its neighbours on the page.</summary>
    private const int Border = 1;

    private static readonly List<Piece> Pieces = [];
    private static readonly GlyphMask Nothing = new(0, 0, 0, 0, []);

    private TextPages? _pages;
    private TextSlot? _slot;
    private (int Start, int End) _glyphs;
    private int _left;
    private int _top;
    private int _width;
    private int _height;

    /// <summary>Pixels for each unit of the text's own space.</summary>
    public float Scale { get; private set; }

    /// <summary>The corner of what is drawn in pixels, from the line's left end on its baseline; y downwards.</summary>
    public int Left => _left + Border;

    public int Top => _top + Border;

    public bool IsEmpty => _width == 0;

    public Texture Texture => _slot!.Page.Texture;

    public Rect Texels => new(_slot!.X + Border, _slot.Y + Border, _width - (2 * Border), _height - (2 * Border));

    public bool IsReady(TextPages pages) => ReferenceEquals(_pages, pages) && (IsEmpty || _slot is { IsLost: false });

    public bool Shows(in TextLine line) => _glyphs == (line.Start, line.End);

    /// <summary>Keeps its place for another frame.</summary>
    public void Touch()
    {
        if (_slot is not null) _slot.LastFrame = _pages!.Frame;
    }

    /// <summary>Gives its place back.</summary>
    public void Release()
    {
        if (_slot is { IsLost: false }) _slot.Page.Return(_slot);
        (_slot, _pages) = (null, null);
    }

    public void Paint(TextPages pages, TextLayout layout, TextLine line, TextLook look, float scale, int visibleCharacters)
    {
        if (!ReferenceEquals(_pages, pages)) Release();
        _pages = pages;
        (Scale, _glyphs) = (scale, (line.Start, line.End));
        Pieces.Clear();
        var glyphs = layout.Glyphs[line.Start..line.End];
        for (int i = 0; i < glyphs.Length; i++)
        {
            ref readonly var glyph = ref glyphs[i];
            if (glyph.Font is null || LineBreaks.IsBlank(glyph.Codepoint)) continue;
            AddPiece(glyph, glyph.X, layout.Spans[glyph.Span].Style, look, glyph.Ordinal < visibleCharacters);
            if (glyph.Codepoint is ',' or '.' && i > 0 && i + 1 < glyphs.Length && LineBreaks.IsDigit(glyphs[i - 1].Codepoint) && LineBreaks.IsDigit(glyphs[i + 1].Codepoint)) CloseSlit();
        }

        for (int i = line.IsCut ? 3 : 0; i > 0; i--) AddPiece(layout.Dot, line.Width - (i * layout.Dot.Advance * look.Size), new TextStyle(), look, true);
        Measure();
        if (IsEmpty) return;

        LinePainter.Begin(_width, _height);
        PaintRims();
        PaintFills();

        if (_slot is null or { IsLost: true } || _slot.Width < _width || _slot.Height < _height)
        {
            if (_slot is { IsLost: false }) _slot.Page.Return(_slot);
            _slot = pages.Rent(_width, _height);
        }

        _slot.LastFrame = pages.Frame;
        _slot.Page.Write(_slot, LinePainter.Pixels, _width, _height);
    }

    /// <summary>
    /// The rims of two digits leave a slit above the comma between them, which looks like the dot of a semicolon. The comma's rim, twice more and
    /// higher each time, closes it. Only a rim of the usual width reaches the digits.
    /// </summary>
    private static void CloseSlit()
    {
        var comma = Pieces[^1];
        if (comma.Material is not { OutlineWidth: 0 }) return;
        for (int i = 1; i <= 2; i++) Pieces.Add(comma with { Fill = Nothing, Y = comma.Y - (int)((comma.LastRow - comma.FirstRow) * i / 4) });
    }

    private void AddPiece(in TextGlyph glyph, float place, TextStyle style, TextLook look, bool isVisible)
    {
        var font = glyph.Font!;
        float size = look.Size * style.Scale * Scale;
        float fat = font.Fatness(glyph.Codepoint) * size;
        float x = (place + (glyph.OffsetX * look.Size)) * Scale;
        float y = -glyph.OffsetY * look.Size * Scale;
        var material = style.Material ?? look.Material;
        float rim = material is null ? 0 : TextLook.RimWidth(material, look.Size) * Scale;
        float shadow = material is null ? 0 : TextLook.ShadowDepth(material, look.Size) * Scale;
        Pieces.Add(new Piece
        {
            Fill = GlyphMasks.Find(font, glyph.Id, size, fat, style.IsItalic, x),
            Rim = material is null ? null : GlyphMasks.Find(font, glyph.Id, size, (rim * 2) + fat, style.IsItalic, x),
            Material = material,
            ShadowRows = (int)MathF.Round(shadow),
            X = (int)MathF.Floor(x),
            Y = (int)MathF.Round(y),
            IsVisible = isVisible,
            From = style.Color ?? look.Top,
            To = style.Color ?? look.Bottom,
            FirstRow = y - (size * 0.73f),
            LastRow = y,
        });
    }

    private void Measure()
    {
        int left = int.MaxValue, top = int.MaxValue, right = int.MinValue, bottom = int.MinValue;
        foreach (ref readonly var piece in CollectionsMarshal.AsSpan(Pieces))
        {
            var mask = piece.Rim ?? piece.Fill;
            if (mask.Width == 0) continue;
            left = Math.Min(left, piece.X + mask.Left);
            top = Math.Min(top, piece.Y + mask.Top);
            right = Math.Max(right, piece.X + mask.Left + mask.Width);
            bottom = Math.Max(bottom, piece.Y + mask.Top + mask.Height + piece.ShadowRows);
        }

        (_left, _top, _width, _height) = right > left
            ? (left - Border, top - Border, Math.Min(right - left + (2 * Border), TextPages.PageWidth), Math.Min(bottom - top + (2 * Border), TextPages.PageHeight))
            : (0, 0, 0, 0);
    }

    /// <summary>Shadows and rims of neighbours with the same material are painted as one shape, or their overlaps would show.</summary>
    private void PaintRims()
    {
        for (int start = 0; start < Pieces.Count;)
        {
            var first = Pieces[start];
            int end = start;
            while (end < Pieces.Count && Pieces[end].Material == first.Material) end++;
            if (first.Material is { } material)
            {
                if (start > 0) LinePainter.ClearRim(_width, _height);
                for (int i = start; i < end; i++)
                    if (Pieces[i] is { IsVisible: true, Rim: { } rim } piece) LinePainter.AddRim(rim, piece.X + rim.Left - _left, piece.Y + rim.Top - _top, _width, _height);
                if (first.ShadowRows > 0) LinePainter.PaintRim(_width, _height, material.Shadow, first.ShadowRows);
                if (material.Outline.A > 0) LinePainter.PaintRim(_width, _height, material.Outline, 0);
            }

            start = end;
        }
    }

    private void PaintFills()
    {
        foreach (ref readonly var piece in CollectionsMarshal.AsSpan(Pieces))
        {
            if (!piece.IsVisible) continue;
            var fill = piece.Fill;
            LinePainter.PaintGlyph(fill, piece.X + fill.Left - _left, piece.Y + fill.Top - _top, _width, _height,
                piece.From, piece.To, piece.FirstRow - _top, piece.LastRow - _top);
        }
    }

    /// <summary>A letter ready to be painted. Places are pixels from the line's left end on its baseline.</summary>
    private readonly record struct Piece
    {
        public required GlyphMask Fill { get; init; }

        public GlyphMask? Rim { get; init; }

        public TextMaterial? Material { get; init; }

        public int ShadowRows { get; init; }

        public int X { get; init; }

        public int Y { get; init; }

        /// <summary>Letters that are still to be typed keep their place.</summary>
        public bool IsVisible { get; init; }

        /// <summary>The colour at the top of the capital letters and at their foot.</summary>
        public Color From { get; init; }

        public Color To { get; init; }

        public float FirstRow { get; init; }

        public float LastRow { get; init; }
    }
}
