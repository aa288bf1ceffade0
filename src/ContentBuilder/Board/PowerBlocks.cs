/*
 * Draws the power-up pieces as layered vector art centred on (0, 0), so placing and scaling the
 * canvas is left to the caller. Each drawing takes its tones from Palette and paints from back to
 * front, so the order of calls decides what covers what. Blocks supplies marks, glaze and the
 * plain block. Paths held by using are captured in the callbacks, which therefore have to run
 * before the scope ends.
 */
using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Board;

/// <summary>Blocks that the player makes by large matches.</summary>
internal static class PowerBlocks
{
    /// <summary>
    /// The order sets which petal of ColorGem gets which colour. That loop reads indexes 0 to 4, so
    /// a shorter array would make it throw.
    /// </summary>
    private static readonly Element[] Rainbow = [Element.Red, Element.Yellow, Element.Green, Element.Blue, Element.Purple];

    /// <summary>
    /// The rocket is built upright, nose at y -54 and flame down to y 58, and the outer At then
    /// tilts the finished picture by 38 degrees.
    /// </summary>
    public static void Missile(SKCanvas c, Element e) => c.At(0, 0, 1, () =>
    {
        var t = Palette.Of(e);
        using (var flame = Shape.Svg("M-13,30 C-16,44 -6,48 0,58 C6,48 16,44 13,30Z")) c.Toy(flame, Palette.Yellow, 2.4f);
        using (var fins = Shape.Svg("M-16,4 C-36,12 -38,30 -32,40 L-12,30 L12,30 L32,40 C38,30 36,12 16,4Z"))
        {
            c.Drop(fins, 5, .4f);
            c.Toy(fins, Palette.Cream with { Line = t.Line }, 3.2f);
        }
        using var hull = Shape.Svg("M0,-54 C18,-44 26,-22 24,2 C23,16 18,28 14,32 L-14,32 C-18,28 -23,16 -24,2 C-26,-22 -18,-44 0,-54Z");
        c.Toy(hull, t, 3.6f, 13);
        c.Inside(hull, () =>
        {
            // Wider than the hull on purpose: the clip gives it the hull's curve. It ends at y
            // -34, and the band from -36 to -32 covers that edge.
            c.Flat(Shape.Box(-40, -70, 80, 36, 0), SKColors.White.Fade(.92f));
            c.Flat(Shape.Box(-40, -36, 80, 4, 0), t.Line.Fade(.8f));
            Brush.Edge(c, hull, t.Deep.Fade(.5f), -6, -2, 5);
        });
        Blocks.Glaze(c, hull, t);
        c.Toy(Shape.Oval(0, -4, 16, 16), t with { Base = t.Deep, Light = t.Shade }, 2.6f);
        using var mark = Blocks.Mark(e);
        // Turning by -38 cancels the outer 38, so the mark stands upright on the tilted hull.
        c.At(0, -4, .56f, () => Blocks.MarkOn(c, mark, t), -38);
    }, 38);

    /// <summary>Clears its whole colour: a boiled sweet with all colours swirling round a medal of its own.</summary>
    public static void ColorGem(SKCanvas c, Element? e = null)
    {
        // Without an element, purple serves only the rim and the edge shading; halo and centre
        // choose their own colours below.
        var t = e is { } own ? Palette.Of(own) : Palette.Purple;
        c.Halo(0, 0, 56, e == null ? Palette.Sun : t.Light, .6f);
        using var ball = Shape.Oval(0, 0, 44, 44);
        c.Drop(ball, 6, .5f);
        c.Rim(ball, t.Line, 7.5f);
        c.Inside(ball, () =>
        {
            // Each petal's two edges are the same curve turned by 72 degrees, so five of them close without a seam.
            using var petal = Shape.Svg("M0,0 Q22,-14 62,0 L68,34 L19.2,59 Q20.1,16.6 0,0Z");
            // The turns are -54, 18, 90, 162 and 234 degrees. The petals' outer edges lie about 61
            // units out, past the ball's radius of 44, so the clip rounds them off.
            for (int i = 0; i < 5; i++)
                c.At(0, 0, 1, () =>
                {
                    var slice = Palette.Of(Rainbow[i]);
                    using var shine = Ink.Glow(0, 0, 48, slice.Light, slice.Base, slice.Base, slice.Shade);
                    c.DrawPath(petal, shine);
                    // Only the first edge is stroked, because the second one is the first edge of
                    // the next petal.
                    c.Line("M0,0 Q22,-14 62,0", SKColors.White.Fade(.85f), 2.6f);
                }, i * 72 - 54);
            Brush.Edge(c, ball, t.Deep.Fade(.55f), -3, -6, 4);
            Brush.Edge(c, ball, SKColors.White.Fade(.7f), 1.5f, 3, 1.6f);
        });
        if (e is { } color)
        {
            c.Toy(Shape.Oval(0, 1, 27, 27), t, 3.2f, 8, .4f);
            using var mark = Blocks.Mark(color);
            c.At(0, 1, .86f, () => Blocks.MarkOn(c, mark, t));
        }
        else
        {
            using var star = Shape.Star(0, 1, 24, 13, 5, 6);
            c.Toy(star, Palette.Yellow, 3, 0, .3f);
        }
        c.At(-24, -27, 1, () => c.Flat(Shape.Oval(0, 0, 4, 9), SKColors.White.Fade(.95f), .5f), 48);
        c.Flat(Shape.Oval(-35, -10, 2.4f, 3.4f), SKColors.White.Fade(.9f));
    }

    /// <summary>Turns neighbours into its colour: a plump spell book with a clasp.</summary>
    public static void Book(SKCanvas c, Element e) => c.At(0, 0, 1, () =>
    {
        var t = Palette.Of(e);
        using var back = Shape.Box(-33, -42, 72, 86, 10);
        c.Drop(back, 6, .45f);
        c.Toy(back, t with { Light = t.Shade, Base = t.Deep, Shade = t.Deep }, 3.6f, 5);
        // The pages start at y 26 under the cover, which ends at 29, so a strip down to 39 stays
        // visible.
        c.Toy(Shape.Box(-28, 26, 64, 13, 4), Palette.Cream, 2.2f, 3);
        using var cover = Shape.Box(-37, -45, 72, 74, 10);
        c.Toy(cover, t, 3.6f, 12);
        c.Toy(Shape.Box(-37, -45, 13, 74, 6), t with { Light = t.Base, Base = t.Shade, Shade = t.Deep }, 2, 4);
        foreach (float y in new[] { -45f, 18f }) c.Toy(Shape.Box(22, y, 14, 11, 4), Palette.Gold, 2.2f, 3);
        c.Toy(Shape.Oval(6, -8, 24, 24), Palette.Gold, 2.8f, 5);
        c.Toy(Shape.Oval(6, -8, 18, 18), t with { Light = t.Shade, Base = t.Deep, Shade = t.Deep }, 2, 5);
        using var mark = Blocks.Mark(e);
        c.At(6, -8, .7f, () => Blocks.MarkOn(c, mark, t));
        c.Gloss(cover, .32f);
    }, -5);

    /// <summary>Bursts over its neighbours when its fuse has burnt down.</summary>
    public static void Bomb(SKCanvas c, Element e)
    {
        var t = Palette.Of(e);
        // The same curve is stroked twice, 9 wide and then 4.6, which leaves a dark border of 2.2
        // on either side. The steel cap later hides its lower end.
        c.Line("M14,-30 C18,-46 30,-46 36,-38", Palette.Wood.Line, 9);
        c.Line("M14,-30 C18,-46 30,-46 36,-38", Tone.Of("#E3A35E").Base, 4.6f);
        using var ball = Shape.Oval(-3, 7, 39, 39);
        c.Drop(ball, 6, .5f);
        c.Toy(ball, t, 3.6f, 15);
        Blocks.Glaze(c, ball, t);
        c.At(0, 0, 1, () => c.Toy(Shape.Box(-4, -39, 25, 14, 5), Palette.Steel, 2.8f, 4), 14);
        using var mark = Blocks.Mark(e);
        c.At(-3, 10, 1.06f, () => Blocks.MarkOn(c, mark, t));
        // Halo and spark sit at the fuse's upper end near (36, -38); move them together with the
        // curve.
        c.Halo(37, -37, 19, SKColor.Parse("#FFB03A"));
        using var spark = Shape.Star(37, -37, 11, 5, 7, 2);
        c.Toy(spark, Palette.Yellow, 2);
    }

    /// <summary>The sweet in a studded golden setting: it counts for more.</summary>
    public static void Reinforced(SKCanvas c, Element e)
    {
        using var setting = Shape.Regular(0, 0, 51, 8, 9, 22.5f);
        c.Drop(setting, 6, .5f);
        c.Toy(setting, Palette.Gold, 3.4f, 7, .2f);
        using var bed = Shape.Regular(0, 0, 41, 8, 7, 22.5f);
        c.Fade(bed, SKColor.Parse("#FFF7D0"), SKColor.Parse("#FFDC7A"));
        c.Rim(bed, Palette.Gold.Deep, 2.4f);
        for (int i = 0; i < 8; i++)
        {
            // The half step of 22.5 degrees matches the turn given to both octagons, so the studs
            // sit at the corners. For i = 0 the stud lands at about (42, 17.4).
            float a = (i * 45 + 22.5f) * MathF.PI / 180;
            c.Toy(Shape.Oval(MathF.Cos(a) * 45.5f, MathF.Sin(a) * 45.5f, 3.4f, 3.4f), Palette.Cream, 1.4f);
        }
        c.At(0, 0, .76f, () => Blocks.Draw(c, e));
    }

    /// <summary>Lit outline of a plain block, laid over it while a hero chooses its colour.</summary>
    public static void Outline(SKCanvas c, Element e)
    {
        using var body = Blocks.Silhouette(e);
        // Nothing is filled, so the block underneath stays visible. The wide coloured stroke goes
        // first, or it would cover the white one.
        c.Rim(body, Palette.Of(e).Light, 15, 3.4f);
        c.Rim(body, SKColors.White, 7);
    }

    public static void Symbol(SKCanvas c, Element e)
    {
        var t = Palette.Of(e);
        using var mark = Shape.Move(Blocks.Mark(e), 0, 0, 1.75f, 1.75f);
        // Wide dark rim, narrow white rim, then the fill: each layer leaves a border of the one
        // before it.
        c.Rim(mark, t.Line, 15);
        c.Rim(mark, SKColors.White, 5);
        c.Fade(mark, SKColors.White, Ink.Mix(SKColors.White, t.Light, .45f));
    }
}
