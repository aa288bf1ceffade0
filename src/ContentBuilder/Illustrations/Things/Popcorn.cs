using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>What an usher of the little theatre needs. Both looks of the hero are painted with it.</summary>
internal static class Popcorn
{
    public static readonly Tone Butter = Tone.Of("#FFE08A");

    /// <summary>One popped grain, about 20 units wide.</summary>
    public static void Grain(SKCanvas c, float x, float y, float size, float turn = 0) => c.At(x, y, size, () =>
    {
        using var grain = Shape.Balls(-6, -4, 8, 6, -6, 8.5f, 8, 6, 7, -4, 7, 7.5f);
        c.Cloth(grain, Palette.Cream, 1.7f, .3f);
        c.Flat(Shape.Oval(1, 1, 4, 3.4f), Butter.Shade.Fade(.8f), .6f);
        c.Line("M-9,-1 Q-5,1 -4,-3 M4,-2 Q7,1 10,-2 M-2,9 Q0,5 3,7", Palette.Cream.Deep, 1.2f);
    }, turn);

    /// <summary>A machine with a crank that pops the grains and shoots them, upright with the grip at (0, 0).</summary>
    public static void Popper(SKCanvas c) => Popper(c, Palette.Red, [-20, 20, 0]);

    /// <summary>The same for the night of a first performance.</summary>
    public static void GrandPopper(SKCanvas c)
    {
        c.Halo(0, -150, 120, Palette.Sun, .8f);
        Popper(c, Palette.Purple, [-30, 30, -15, 15, 0]);
        c.Metal(Shape.Star(0, -72, 27, 13.5f, 5, 4), Palette.Gold, 2);
    }

    private static void Popper(SKCanvas c, Tone stripe, float[] barrels)
    {
        using (var grip = Ribbon.Of(0, 46, 9, 0, -26, 10)) c.Cloth(grip, Palette.Wood);
        using (var crank = Ribbon.Of(34, -70, 4.6f, 62, -70, 4.6f, 64, -44, 4.6f)) c.Metal(crank, Palette.Steel, 1.8f);
        c.Cloth(Shape.Oval(64, -38, 10, 10), stripe, 1.8f);
        foreach (float x in barrels)
        {
            float top = -184 + MathF.Abs(x * .3f);
            c.Metal(Shape.Box(x - 10, top, 20, 86, 7), Palette.Gold, 2);
            c.Flat(Shape.Oval(x, top + 4, 6.4f, 3.4f), Palette.Ink);
        }

        c.Metal(Shape.Box(-42, -150, 84, 13, 6), Palette.Steel, 1.8f);
        using var drum = Shape.Svg("M-45,-114 L45,-114 L37,-26 C20,-16 -20,-16 -37,-26Z");
        c.Cloth(drum, Palette.Snow with { Line = stripe.Line }, 2.4f);
        c.Inside(drum, () =>
        {
            foreach (float x in new[] { -32f, 0f, 32f })
            {
                using var band = Shape.Svg(FormattableString.Invariant($"M{(x * 1.1f) - 9},-118 L{(x * 1.1f) + 9},-118 L{(x * .84f) + 7},-12 L{(x * .84f) - 7},-12Z"));
                c.Fade(band, stripe.Base, stripe.Shade);
            }

            Studio.Shade(c, drum, Palette.Snow.Deep.Fade(.5f), 9, .2f);
        });
        c.Metal(Shape.Box(-49, -122, 98, 15, 7), Palette.Gold, 2);
        c.Metal(Shape.Box(-40, -34, 80, 13, 6), Palette.Gold, 2);
        foreach (var (x, y, size, turn) in new[] { (-18f, -196f, 1f, 0f), (20f, -200f, 1.1f, 60f), (2f, -216f, .9f, 130f) }) Grain(c, x, y, size, turn);
    }

    /// <summary>A striped bag that is never full for long. It stands in the hand.</summary>
    public static void Bag(SKCanvas c)
    {
        foreach (var (x, y, turn) in new[] { (-20f, -62f, 0f), (0f, -72f, 70f), (20f, -62f, 20f), (-10f, -58f, 140f), (11f, -57f, 200f) }) Grain(c, x, y, 1.1f, turn);
        using var bag = Shape.Svg("M-34,-54 L-25,-48 L-16,-55 L-8,-48 L0,-55 L8,-48 L16,-55 L25,-48 L34,-54 L25,4 C12,10 -12,10 -25,4Z");
        c.Cloth(bag, Palette.Snow with { Line = Palette.Red.Line }, 2.2f);
        c.Inside(bag, () =>
        {
            foreach (float x in new[] { -24f, 0f, 24f }) c.Fade(Shape.Svg(FormattableString.Invariant($"M{x - 6},-60 L{x + 6},-60 L{(x * .8f) + 5},14 L{(x * .8f) - 5},14Z")), Palette.Red.Base, Palette.Red.Shade);
        });
    }

    /// <summary>Hair that has popped, in head units: it frames the face from behind.</summary>
    public static void Curls(SKCanvas c)
    {
        for (int ring = 1; ring >= 0; ring--)
            for (int i = 0; i < 11; i++)
            {
                float angle = (-206 + (i * 23.2f) + (ring * 11)) * MathF.PI / 180, reach = ring == 1 ? 74 : 58;
                Grain(c, 2 + (MathF.Cos(angle) * reach), -10 + (MathF.Sin(angle) * reach), 2.1f + (i * 7 % 3 * .2f), i * 67);
            }
    }

    /// <summary>An usher's cap, worn on one side, in head units.</summary>
    public static void PillBox(SKCanvas c, Tone t) => c.At(15, -62, 1, () =>
    {
        using var box = Shape.Svg("M-38,4 C-39,-10 -37,-24 -35,-34 C-18,-44 18,-44 36,-34 C38,-24 40,-10 39,4 C20,15 -20,15 -38,4Z");
        c.Cloth(box, t, 1.9f);
        c.Cloth(Shape.Oval(0, -35, 35, 9), t with { Base = Ink.Mix(t.Base, t.Light, .5f) }, 1.6f);
        foreach (float y in new[] { 0f, -26f })
        {
            string braid = FormattableString.Invariant($"M-38,{y} C-18,{y + 11} 18,{y + 11} 38,{y}");
            c.Line(braid, Palette.Gold.Line, 7);
            c.Line(braid, Palette.Gold.Base, 4.2f);
        }

        c.Metal(Shape.Star(0, -8, 10, 5, 5, 2), Palette.Gold, 1.6f);
    }, 13);

    /// <summary>The awakened usher's: a curtain of stars round the cap.</summary>
    public static void Premiere(SKCanvas c)
    {
        foreach (var (turn, size) in new[] { (-64f, .8f), (64f, .8f), (-34f, 1f), (34f, 1f), (0f, 1.25f) })
            c.At(2, -30, 1, () =>
            {
                c.Halo(0, -76, 26 * size, Palette.Sun, .8f);
                c.Metal(Shape.Star(0, -76, 19 * size, 9.5f * size, 5, 3), Palette.Gold, 1.8f);
            }, turn);
        using var band = Ribbon.Flow(-54, -10, 2.6f, -38, -46, 3.6f, 2, -62, 4, 42, -46, 3.6f, 56, -12, 2.6f);
        c.Metal(band, Palette.Gold, 1.7f);
        foreach (var (x, y, turn) in new[] { (-34f, -42f, 0f), (-12f, -54f, 60f), (14f, -55f, 130f), (38f, -42f, 30f) }) Grain(c, x, y, .9f, turn);
    }
}
