using SkiaSharp;

namespace ContentBuilder.Art;

/// <summary>The shared brushes. Light comes from the upper left, always.</summary>
internal static class Brush
{
    [ThreadStatic]
    private static float _thinner;

    /// <summary>
    /// Paints with thinner outlines: what is shown larger than it is painted would get fat ones.
    /// </summary>
    /// <param name="share">What is left of their width.</param>
    /// <param name="draw">The painter, which must not hand work to other threads.</param>
    public static void WithThinLines(float share, Action draw)
    {
        float before = _thinner;
        _thinner = 1 - share;
        draw();
        _thinner = before;
    }

    /// <summary>
    /// The one brush that makes everything look like a polished toy: outline in the tone's own dark colour,
    /// a warm-to-cool body, soft shade rolling in from the lower right, rim light at the upper left, bounce light below.
    /// </summary>
    public static void Toy(this SKCanvas c, SKPath p, Tone t, float line = 3, float depth = 0, float gloss = 0)
    {
        var b = p.Bounds;
        if (b.Width < .5f || b.Height < .5f) return;
        if (depth <= 0) depth = Math.Clamp(MathF.Min(b.Width, b.Height) * .2f, 1.5f, 26);
        if (line > 0)
        {
            using var s = Ink.Stroke(t.Line, line * 2 * (1 - _thinner));
            c.DrawPath(p, s);
        }

        using (var body = Ink.Down(b, Ink.Mix(t.Light, t.Base, .45f), t.Base, Ink.Mix(t.Base, t.Shade, .65f)))
            c.DrawPath(p, body);

        c.Inside(p, () =>
        {
            Edge(c, p, t.Shade.Fade(.95f), -depth * .45f, -depth * .8f, depth * .55f);
            Edge(c, p, t.Deep.Fade(.55f), -depth * .15f, -depth * .3f, depth * .28f);
            Edge(c, p, t.Light.Fade(.95f), depth * .28f, depth * .42f, depth * .2f);
            using (var bounce = Ink.Stroke(t.Light.Fade(.35f), depth * .16f, depth * .08f))
            {
                c.Translate(-depth * .1f, -depth * .22f);
                c.ClipRect(new SKRect(b.Left, b.MidY + b.Height * .18f, b.Right, b.Bottom + depth));
                c.DrawPath(p, bounce);
            }
        });
        if (gloss > 0) Gloss(c, p, gloss);
    }

    /// <summary>
    /// For arms, legs and other things that turn far: bright along the middle and darker towards all edges, so that the light does not jump
    /// when they turn.
    /// </summary>
    public static void Tube(this SKCanvas c, SKPath p, Tone t, float line = 2.8f)
    {
        float depth = Math.Clamp(MathF.Min(p.Bounds.Width, p.Bounds.Height) * .3f, 2, 8);
        c.Rim(p, t.Line, line * 2 * (1 - _thinner));
        c.Flat(p, Ink.Mix(t.Light, t.Base, .6f));
        c.Inside(p, () =>
        {
            Edge(c, p, t.Shade.Fade(.9f), 0, 0, depth * .55f);
            Edge(c, p, t.Deep.Fade(.35f), 0, 0, depth * .25f);
        });
    }

    /// <summary>-1 on a mirrored canvas: a figure that looks left must still be lit from the upper left.</summary>
    public static float Side(SKCanvas c) => c.TotalMatrix.ScaleX < 0 ? -1 : 1;

    /// <summary>Colour that creeps in from the shape's edge; (dx, dy) moves it away from the side that should stay clean.</summary>
    public static void Edge(SKCanvas c, SKPath p, SKColor color, float dx, float dy, float blur)
    {
        dx *= Side(c);
        var around = p.Bounds;
        around.Inflate(blur * 4 + MathF.Abs(dx) + 8, blur * 4 + MathF.Abs(dy) + 8);
        using var build = new SKPathBuilder(p) { FillType = SKPathFillType.EvenOdd };
        build.AddRect(around);
        using var frame = build.Detach();
        using var paint = Ink.Fill(color, blur);
        c.At(dx, dy, 1, () => c.DrawPath(frame, paint));
    }

    /// <summary>Glaze: a bright window on the upper part that follows the silhouette, plus a small sparkle.</summary>
    public static void Gloss(this SKCanvas c, SKPath p, float strength)
    {
        var b = p.Bounds;
        var inset = MathF.Min(b.Width, b.Height) * .09f;
        using var small = Shape.Move(p, b.MidX, b.MidY, 1 - 2 * inset / b.Width, 1 - 2 * inset / b.Height);
        using var cut = Shape.Oval(b.MidX - b.Width * .06f * Side(c), b.Top + b.Height * .06f, b.Width * .62f, b.Height * .36f);
        using var window = small.Op(cut, SKPathOp.Intersect);
        if (window is null || window.IsEmpty) return;
        using var shine = Ink.Down(window.Bounds, SKColors.White.Fade(.85f * strength), SKColors.White.Fade(.12f * strength));
        c.DrawPath(window, shine);
    }

    /// <summary>Two-part drop shadow: a tight contact shadow and a wide soft one. Violet, never black.</summary>
    public static void Drop(this SKCanvas c, SKPath p, float distance, float alpha = .35f)
    {
        c.At(distance * .2f, distance, 1, () =>
        {
            using var wide = Ink.Fill(Palette.Ink.Fade(alpha * .7f), distance * .9f);
            using var tight = Ink.Fill(Palette.Ink.Fade(alpha * .6f), distance * .25f);
            c.DrawPath(p, wide);
            c.Translate(-distance * .1f, -distance * .4f);
            c.DrawPath(p, tight);
        });
    }

    /// <summary>The oval a figure or building stands on.</summary>
    public static void Ground(this SKCanvas c, float x, float y, float width, float alpha = .35f)
    {
        using var wide = Ink.Fill(Palette.Ink.Fade(alpha * .6f), width * .07f);
        using var tight = Ink.Fill(Palette.Ink.Fade(alpha), width * .025f);
        c.DrawOval(x + width * .12f, y + width * .012f, width * .58f, width * .12f, wide);
        c.DrawOval(x, y, width * .40f, width * .075f, tight);
    }

    public static void Halo(this SKCanvas c, float x, float y, float radius, SKColor color, float alpha = 1)
    {
        using var p = Ink.Glow(x, y, radius, color.Fade(alpha), color.Fade(alpha * .45f), color.Fade(0));
        c.DrawCircle(x, y, radius, p);
    }

    public static void Line(this SKCanvas c, string svg, SKColor color, float width, float blur = 0)
    {
        using var path = SKPath.ParseSvgPathData(svg);
        using var paint = Ink.Stroke(color, width, blur);
        c.DrawPath(path, paint);
    }

    /// <summary>Line along a shape's edge, half of it on either side.</summary>
    public static void Rim(this SKCanvas c, SKPath p, SKColor color, float width, float blur = 0)
    {
        using var paint = Ink.Stroke(color, width, blur);
        c.DrawPath(p, paint);
    }

    /// <summary>Fill from one colour above to another below.</summary>
    public static void Fade(this SKCanvas c, SKPath p, params SKColor[] steps)
    {
        using var paint = Ink.Down(p.Bounds, steps);
        c.DrawPath(p, paint);
    }

    public static void Flat(this SKCanvas c, SKPath p, SKColor color, float blur = 0)
    {
        using var paint = Ink.Fill(color, blur);
        c.DrawPath(p, paint);
    }

    /// <summary>A flower of five petals; r is about half its width.</summary>
    public static void Flower(this SKCanvas c, float x, float y, float r, Tone petals)
    {
        var b = new float[15];
        for (var i = 0; i < 5; i++)
        {
            var a = (i * 72 - 90) * MathF.PI / 180;
            (b[i * 3], b[i * 3 + 1], b[i * 3 + 2]) = (x + MathF.Cos(a) * r * .58f, y + MathF.Sin(a) * r * .58f, r * .52f);
        }
        using var flower = Shape.Balls(b);
        c.Toy(flower, petals, MathF.Max(1.2f, r * .18f));
        c.Toy(Shape.Oval(x, y, r * .34f, r * .34f), Palette.Yellow, r * .1f);
    }

    /// <summary>Keeps a drawing within a shape.</summary>
    public static void Inside(this SKCanvas c, SKPath p, Action draw)
    {
        c.Save();
        c.ClipPath(p, SKClipOperation.Intersect, true);
        draw();
        c.Restore();
    }

    public static void Inside(this SKCanvas c, SKRect r, Action draw)
    {
        c.Save();
        c.ClipRect(r);
        draw();
        c.Restore();
    }

    /// <summary>Draws at a place and size without the caller having to save and restore.</summary>
    public static void At(this SKCanvas c, float x, float y, float scale, Action draw, float turn = 0, bool flip = false)
    {
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(turn);
        c.Scale(flip ? -scale : scale, scale);
        draw();
        c.Restore();
    }
}
