using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>Knitting, and the old cannon that it is fired from. Both looks of the hero are painted with it.</summary>
internal static class Wool
{
    private static readonly Tone Bronze = Tone.Of("#D8904A");

    /// <summary>A ball of wool with its end hanging out, round (0, 0).</summary>
    public static void Ball(SKCanvas c, float x, float y, float r, Tone t, float turn = 0) => c.At(x, y, r / 30, () =>
    {
        using var ball = Shape.Oval(0, 0, 30, 30);
        c.Cloth(ball, t, 2.3f);
        c.Inside(ball, () =>
        {
            foreach (var (from, to) in new[] { (-34f, 18f), (-22f, 26f), (-10f, 34f), (2f, 42f) })
            {
                string thread = FormattableString.Invariant($"M{from},{-from - 34} Q{(from + to) / 2 + 16},{-4 + from * .3f} {to},{34 - to * .4f}");
                c.Line(thread, t.Deep.Fade(.7f), 3);
                c.Line(thread, t.Light.Fade(.7f), 1.3f);
            }

            c.Line("M-30,10 Q-6,-4 8,-30 M-24,22 Q4,8 20,-24", t.Deep.Fade(.6f), 2.6f);
        });
    }, turn);

    /// <summary>Two needles in a ball as large as a head, upright with the grip at (0, 0).</summary>
    public static void Shot(SKCanvas c)
    {
        var wool = Tone.Of("#E86AB0");
        foreach (var (turn, x) in new[] { (-26f, -8f), (26f, 8f) })
            c.At(x, -58, 1, () =>
            {
                using (var needle = Ribbon.Of(0, 34, 3.4f, 0, -84, 3)) c.Metal(needle, Palette.Steel, 1.9f);
                c.Cloth(Shape.Oval(0, -88, 8, 8), Palette.Yellow, 1.8f);
            }, turn);
        using (var end = Ribbon.Flow(30, -24, 3, 52, -6, 3, 44, 18, 3, 58, 36, 2.6f)) c.Cloth(end, wool, 1.7f);
        Ball(c, 0, -48, 46, wool);
    }

    /// <summary>Older than its owner. It stands on (0, 0) and looks to the upper right.</summary>
    public static void Mortar(SKCanvas c)
    {
        c.At(4, -40, 1, () =>
        {
            using var barrel = Shape.Svg("M-38,-22 C-44,-8 -44,8 -38,22 L46,30 L46,-30Z");
            c.Metal(barrel, Bronze, 2.4f);
            c.Metal(Shape.Box(-4, -28, 11, 56, 4), Palette.Gold, 1.8f);
            c.Metal(Shape.Oval(48, 0, 12, 35), Bronze, 2.2f);
            c.Flat(Shape.Oval(50, 0, 7, 25), Palette.Ink);
            c.Metal(Shape.Oval(-44, 0, 8, 8), Palette.Gold, 1.8f);
        }, -36);
        foreach (var (x, r) in new[] { (-24f, 20f), (24f, 22f) })
        {
            c.Cloth(Shape.Oval(x, -r + 4, r, r), Palette.Wood, 2.2f);
            c.Line(FormattableString.Invariant($"M{x},{-2 * r + 8} L{x},0 M{x - r + 4},{-r + 4} L{x + r - 4},{-r + 4}"), Palette.Wood.Deep, 3);
            c.Metal(Shape.Oval(x, -r + 4, 6, 6), Palette.Gold, 1.7f);
        }
    }

    /// <summary>A bun with a needle through it, in head units: it lies behind the hair.</summary>
    public static void Bun(SKCanvas c, Tone hair)
    {
        using (var needle = Ribbon.Of(-34, -66, 3, 46, -100, 2.6f)) c.Metal(needle, Palette.Steel, 1.7f);
        c.Cloth(Shape.Oval(48, -101, 7, 7), Palette.Yellow, 1.7f);
        using var bun = Shape.Oval(6, -80, 28, 23);
        c.Cloth(bun, hair, 1.9f);
        c.Line("M-14,-84 C-4,-98 20,-98 28,-84 M-10,-72 C0,-86 18,-86 26,-72", hair.Deep.Fade(.6f), 2.2f);
    }
}
