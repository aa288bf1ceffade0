using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Brushes;

/// <summary>
/// The materials of an illustration, and its light: a warm key from the upper left, a coloured rim from the right. The light keeps its place
/// however the canvas is turned or mirrored.
/// </summary>
internal static class Studio
{
    /// <summary>What the light from behind looks like where the hero is at home.</summary>
    [ThreadStatic]
    private static SKColor _rim;

    [ThreadStatic]
    private static float _bolder;

    /// <summary>Paints with stronger outlines: the battle's small figures wear some of these things too.</summary>
    /// <param name="share">How much stronger.</param>
    /// <param name="draw">The painter, which must not hand work to other threads.</param>
    public static void Bold(float share, Action draw)
    {
        float before = _bolder;
        _bolder = share - 1;
        draw();
        _bolder = before;
    }

    public static void LitBy(SKColor rim, Action draw)
    {
        var before = _rim;
        _rim = rim;
        draw();
        _rim = before;
    }

    /// <summary>Wool, linen, leather, wood: a clean edge of shade, nothing that shines.</summary>
    public static void Cloth(this SKCanvas c, SKPath p, Tone t, float line = 2.2f, float rim = .55f)
    {
        float depth = Depth(p);
        Outline(c, p, t, line);
        Body(c, p, Ink.Mix(t.Light, t.Base, .55f), t.Base, Ink.Mix(t.Base, t.Shade, .7f));
        c.Inside(p, () =>
        {
            Shade(c, p, t.Shade.Fade(.9f), depth, .1f);
            Shade(c, p, t.Deep.Fade(.5f), depth * .45f, .3f);
            Catch(c, p, t.Light.Fade(.55f), depth * .22f);
            Rim(c, p, rim);
        });
    }

    public static void Skin(this SKCanvas c, SKPath p, Tone t, float line = 2)
    {
        float depth = Depth(p) * .9f;
        Outline(c, p, t, line);
        Body(c, p, Ink.Mix(t.Light, t.Base, .35f), t.Base, Ink.Mix(t.Base, t.Shade, .25f));
        c.Inside(p, () =>
        {
            // The border between light and shade glows: blood shines through.
            if (IsHuman(t.Base)) Shade(c, p, Ink.Mix(t.Base, SKColor.Parse("#FF7A5C"), .5f).Fade(.75f), depth * 1.12f, .14f);
            Shade(c, p, t.Shade, depth * .95f, .1f);
            Rim(c, p, .6f);
        });
    }

    /// <summary>Human skin keeps warm in the shade; a troll's or a spirit's shades as other things do.</summary>
    public static Tone SkinTone(string hex) => IsHuman(SKColor.Parse(hex)) ? Tone.Skin(hex) : Tone.Of(hex);

    /// <summary>Polished metal mirrors a bright sky, a dark horizon and the warm ground.</summary>
    public static void Metal(this SKCanvas c, SKPath p, Tone t, float line = 2.2f, float turn = 0)
    {
        float depth = Depth(p);
        Outline(c, p, t, line);
        var (from, to) = Across(c, p.Bounds, turn);
        using (var paint = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateLinearGradient(from, to, [t.Base, Ink.Mix(t.Light, SKColors.White, .55f), t.Light, t.Base, Ink.Mix(t.Shade, t.Deep, .35f), t.Shade, Ink.Mix(t.Base, t.Light, .5f)], [0, .17f, .32f, .56f, .72f, .82f, 1], SKShaderTileMode.Clamp),
        }) c.DrawPath(p, paint);
        c.Inside(p, () =>
        {
            Shade(c, p, t.Deep.Fade(.7f), depth * .5f, .12f);
            Catch(c, p, SKColors.White.Fade(.9f), MathF.Min(3.2f, depth * .25f));
            Rim(c, p, .9f);
        });
    }

    /// <summary>Something that is light itself: no shade, a hot heart, a coloured edge.</summary>
    public static void Glow(this SKCanvas c, SKPath p, Tone t, float halo = 14)
    {
        c.Flat(p, t.Base.Fade(.55f), halo);
        c.Flat(p, t.Base, 1);
        c.Inside(p, () =>
        {
            Brush.Edge(c, p, t.Shade.Fade(.8f), 0, 0, 4);
            float middle = MathF.Min(p.Bounds.Width, p.Bounds.Height);
            using var heart = Ink.Glow(p.Bounds.MidX, p.Bounds.MidY + (p.Bounds.Height * .14f), middle * .75f, SKColors.White, t.Light, t.Light.Fade(0));
            c.DrawPath(p, heart);
        });
    }

    /// <summary>A fold or crease: it swells in the middle and runs out at both ends.</summary>
    public static void Fold(this SKCanvas c, Tone t, float width, params float[] xy)
    {
        int n = xy.Length / 2;
        var nodes = new float[n * 3];
        for (int i = 0; i < n; i++) (nodes[i * 3], nodes[(i * 3) + 1], nodes[(i * 3) + 2]) = (xy[i * 2], xy[(i * 2) + 1], i == 0 ? width * .3f : i == n - 1 ? 0 : width);
        using var fold = Ribbon.Of(nodes);
        c.Flat(fold, t.Deep.Fade(.6f));
    }

    /// <summary>The shadow that one form throws on another.</summary>
    public static void Cast(this SKCanvas c, SKPath on, SKPath from, Tone t, float dx = 3, float dy = 9, float alpha = .5f) => c.Inside(on, () =>
    {
        var move = Local(c, dx, dy);
        c.At(move.X, move.Y, 1, () => c.Flat(from, t.Deep.Fade(alpha), 1.6f));
    });

    /// <param name="c">Where to.</param>
    /// <param name="p">The form.</param>
    /// <param name="t">Its material.</param>
    /// <param name="line">The width that is seen.</param>
    /// <param name="isPointed">Whether tips run out in a point, as hair does.</param>
    public static void Outline(SKCanvas c, SKPath p, Tone t, float line, bool isPointed = false)
    {
        if (line <= 0) return;
        line *= 1 + _bolder;
        using var stroke = Ink.Stroke(t.Line, line * 2);
        if (isPointed) (stroke.StrokeJoin, stroke.StrokeMiter) = (SKStrokeJoin.Miter, 7);
        c.DrawPath(p, stroke);

        // A pen presses harder on the side of the shade.
        var heavy = Local(c, line * .3f, line * .4f);
        c.At(heavy.X, heavy.Y, 1, () => c.DrawPath(p, stroke));
    }

    /// <summary>Shade that creeps in from the lower right. Softness is a share of its depth.</summary>
    public static void Shade(SKCanvas c, SKPath p, SKColor color, float depth, float softness)
    {
        var away = Local(c, -depth * .8f, -depth * .62f);
        Frame(c, p, color, away, MathF.Max(.4f, depth * softness));
    }

    /// <summary>The edge that catches the key light.</summary>
    public static void Catch(SKCanvas c, SKPath p, SKColor color, float depth) => Frame(c, p, color, Local(c, depth * .7f, depth * .8f), MathF.Max(.4f, depth * .2f));

    /// <summary>The light from behind: a thin line along the right.</summary>
    public static void Rim(SKCanvas c, SKPath p, float strength)
    {
        if (_rim.Alpha == 0 || strength <= 0) return;
        float width = Math.Clamp(MathF.Min(p.Bounds.Width, p.Bounds.Height) * .07f, .9f, 3.4f);
        Frame(c, p, _rim.Fade(strength), Local(c, -width, width * .25f), .35f);
    }

    private static bool IsHuman(SKColor skin)
    {
        skin.ToHsl(out float hue, out _, out _);
        return hue is < 50 or > 330;
    }

    private static float Depth(SKPath p) => Math.Clamp(MathF.Min(p.Bounds.Width, p.Bounds.Height) * .26f, 1.5f, 20);

    private static void Body(SKCanvas c, SKPath p, params SKColor[] steps)
    {
        var (from, to) = Across(c, p.Bounds, 0);
        using var paint = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(from, to, steps, SKShaderTileMode.Clamp) };
        c.DrawPath(p, paint);
    }

    private static (SKPoint From, SKPoint To) Across(SKCanvas c, SKRect b, float turn)
    {
        float angle = (62 + turn) * MathF.PI / 180;
        var way = Local(c, MathF.Cos(angle), MathF.Sin(angle));
        float reach = ((MathF.Abs(way.X) * b.Width) + (MathF.Abs(way.Y) * b.Height)) / 2;
        return (new(b.MidX - (way.X * reach), b.MidY - (way.Y * reach)), new(b.MidX + (way.X * reach), b.MidY + (way.Y * reach)));
    }

    private static void Frame(SKCanvas c, SKPath p, SKColor color, SKPoint away, float blur)
    {
        var around = p.Bounds;
        around.Inflate((blur * 4) + MathF.Abs(away.X) + 8, (blur * 4) + MathF.Abs(away.Y) + 8);
        using var build = new SKPathBuilder(p) { FillType = SKPathFillType.EvenOdd };
        build.AddRect(around);
        using var frame = build.Detach();
        using var paint = Ink.Fill(color, blur);
        c.At(away.X, away.Y, 1, () => c.DrawPath(frame, paint));
    }

    /// <summary>A way on the picture in the units and directions of the canvas as it is turned now.</summary>
    private static SKPoint Local(SKCanvas c, float dx, float dy)
    {
        var m = c.TotalMatrix;
        float det = (m.ScaleX * m.ScaleY) - (m.SkewX * m.SkewY);
        if (MathF.Abs(det) < .0001f) return new(dx, dy);
        float scale = MathF.Sqrt(MathF.Abs(det));
        return new(((m.ScaleY * dx) - (m.SkewX * dy)) * scale / det, ((m.ScaleX * dy) - (m.SkewY * dx)) * scale / det);
    }
}
