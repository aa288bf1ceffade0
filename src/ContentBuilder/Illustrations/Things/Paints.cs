using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>What a painter of houses, signs and cows needs. Both looks of the hero are painted with it.</summary>
internal static class Paints
{
    private static readonly Tone Pink = Tone.Of("#FF7FB4"), Mint = Tone.Of("#4FD0A0"), Paper = Tone.Of("#FFFBEC");

    /// <summary>As tall as its owner and dipped in pink, upright with the grip at (0, 0).</summary>
    public static void Brush(SKCanvas c) => Brush(c, Palette.Wood, Palette.Steel, Pink);

    /// <summary>The brush of a court painter: it paints with a piece of rainbow.</summary>
    public static void RainbowBrush(SKCanvas c)
    {
        c.Halo(0, -170, 110, Palette.Sun, .8f);
        string[] colors = ["#FF5A5C", "#FFB03A", "#FFE04A", "#6FD04A", "#3FA9F5", "#B06CF2"];
        for (int i = 0; i < colors.Length; i++)
        {
            using var band = Ribbon.Flow(-22 + (i * 8), -150, 5, -30 + (i * 8), -200, 6, 10 + (i * 6), -236 + (i * 5), 6, 52 + (i * 3), -222 + (i * 9), 5, 78, -186 + (i * 9), 0);
            c.Cloth(band, Tone.Of(colors[i]), 1.4f);
        }

        Brush(c, Palette.Gold, Palette.Gold, Palette.Snow with { Line = Palette.Purple.Line });
    }

    private static void Brush(SKCanvas c, Tone wood, Tone metal, Tone paint)
    {
        using (var handle = Ribbon.Of(0, 104, 5, 0, 0, 9, 0, -92, 7.4f)) c.Cloth(handle, wood, 2.2f);
        using var hair = Shape.Svg("M-23,-118 C-36,-140 -32,-164 -14,-184 C-4,-196 4,-206 8,-220 C20,-200 34,-176 33,-152 C32,-138 28,-126 23,-118Z");
        c.Cloth(hair, Tone.Of("#E8C08A"), 2.2f);
        using var wet = Shape.Svg("M-32,-150 C-32,-166 -24,-174 -14,-184 C-4,-196 4,-206 8,-220 C20,-200 34,-176 33,-152 C32,-140 26,-150 20,-142 C14,-132 8,-150 0,-142 C-8,-134 -12,-150 -18,-144 C-26,-136 -31,-142 -32,-150Z");
        c.Cloth(wet, paint, 1.7f);
        c.Fold(paint, 2, -12, -148, -6, -170, 6, -196);
        c.Metal(Shape.Box(-24, -122, 48, 36, 6), metal, 2.2f);
        c.Line("M-23,-108 L23,-108 M-23,-98 L23,-98", metal.Deep.Fade(.7f), 2);
    }

    /// <summary>A palette, held by its hole at (0, 0).</summary>
    public static void Board(SKCanvas c)
    {
        using var board = Shape.Svg("M-14,16 C-30,26 -62,16 -66,-16 C-70,-54 -34,-82 6,-80 C46,-78 72,-48 66,-18 C62,6 40,2 30,10 C20,20 0,10 -14,16Z");
        c.Cloth(board, Tone.Of("#E8B070"), 2.4f);
        c.Flat(Shape.Oval(0, -2, 9, 7), Tone.Of("#A86A3E").Deep);
        foreach (var (x, y, r, color) in new[] { (-42f, -12f, 13f, "#FF5A5C"), (-40f, -44f, 13f, "#FFD02E"), (-12f, -62f, 13f, "#5FCB3A"), (20f, -60f, 13f, "#2FB0FF"), (44f, -36f, 13f, "#B45CF5") })
        {
            c.Toy(Shape.Balls(x, y, r, x + (r * .7f), y + 4, r * .6f, x - (r * .6f), y - 3, r * .6f), Tone.Of(color), 1.8f, 5, .6f);
        }
    }

    /// <summary>Yesterday's news, folded into a hat, in head units.</summary>
    public static void PaperHat(SKCanvas c) => c.At(4, -42, 1, () =>
    {
        using var peak = Shape.Round(4, (-40, 0), (-2, -66), (44, 0));
        c.Cloth(peak, Paper, 2);
        c.Inside(peak, () => c.Line("M-20,-14 L20,-14 M-16,-24 L16,-24 M-10,-34 L10,-34", Palette.Stone.Base, 2.6f));
        using var brim = Shape.Svg("M-62,12 C-60,-4 -52,-14 -46,-16 C-20,-4 24,-4 50,-16 C58,-12 66,-2 66,12 C34,-4 -30,-4 -62,12Z");
        c.Cloth(brim, Paper, 2);
        c.Line("M-44,0 C-34,-5 -26,-6 -16,-7 M14,-7 C26,-6 38,-3 50,2", Palette.Stone.Base, 2.6f);
        c.Toy(Shape.Balls(20, -28, 7, 26, -24, 5, 15, -33, 4), Pink, 1.5f, 3, .5f);
        c.Toy(Shape.Balls(-34, -4, 6, -29, -1, 4), Mint, 1.5f, 3, .5f);
    }, 6);

    /// <summary>A laurel of brushes and blots.</summary>
    public static void Laurel(SKCanvas c)
    {
        foreach (var (turn, color) in new[] { (-58f, "#FF5A5C"), (-30f, "#FFB03A"), (0f, "#6FD04A"), (30f, "#3FA9F5"), (58f, "#B06CF2") })
            c.At(2, -24, 1, () =>
            {
                using (var stick = Ribbon.Of(0, -34, 3.4f, 0, -62, 3.4f)) c.Cloth(stick, Palette.Gold, 1.7f);
                c.Cloth(Shape.Svg("M-8,-60 C-11,-72 -4,-80 1,-92 C7,-80 11,-72 8,-60Z"), Tone.Of(color), 1.8f);
            }, turn);
        using var band = Ribbon.Flow(-54, -10, 2.6f, -38, -46, 3.6f, 2, -62, 4, 42, -46, 3.6f, 56, -12, 2.6f);
        c.Metal(band, Palette.Gold, 1.7f);
    }

    /// <summary>What remains of a good throw.</summary>
    public static void Blot(SKCanvas c, float x, float y, float size, Tone t, float turn = 0) => c.At(x, y, size, () =>
    {
        using var blot = Shape.Balls(0, 0, 19, 16, -9, 11, -15, 8, 11, 7, 16, 11, -13, -12, 11, 24, 4, 7, -5, -23, 7, 33, -20, 5.4f, -30, -16, 5, 18, 31, 4.6f);
        c.Toy(blot, t, 1.9f, 6, .5f);
    }, turn);
}
