using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.People;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>Hats and hoods in head units.</summary>
internal static class Hats
{
    public static void WizardHat(SKCanvas c, Tone t, Tone trim)
    {
        using (var under = Shape.Svg("M-108,-30 C-96,-6 -48,-16 4,-17 C52,-16 96,-12 112,-40 C96,-50 -92,-46 -108,-30Z")) c.Cloth(under, t with { Light = t.Shade, Base = t.Deep, Shade = t.Line });
        using var cone = Shape.Svg("M-52,-42 C-46,-80 -38,-112 -14,-136 C6,-154 40,-158 66,-138 C46,-136 36,-126 38,-110 C42,-88 50,-66 56,-42 C30,-28 -30,-28 -52,-42Z");
        c.Cloth(cone, t);
        c.Inside(cone, () =>
        {
            c.Fold(t, 4, -36, -70, -14, -82, 14, -80);
            c.Fold(t, 4, 38, -104, 16, -112, -8, -104);
            c.Fold(t, 3, 20, -138, 30, -128, 34, -118);
            foreach (var (x, y, r) in new[] { (-20f, -100f, 8f), (20f, -92f, 6f), (10f, -132f, 5f), (30f, -62f, 4.5f) }) c.Flat(Shape.Star(x, y, r, r * .5f, 5, 1), trim.Light);
        });
        using var brim = Shape.Svg("M-112,-32 C-108,-50 -70,-58 -50,-54 C-30,-40 32,-40 55,-54 C78,-60 112,-58 116,-42 C92,-30 52,-34 4,-34 C-46,-34 -90,-22 -112,-32Z");
        c.Cloth(brim, t);
        using var band = Shape.Svg("M-54,-48 C-28,-34 30,-34 57,-48 L54,-66 C28,-52 -24,-52 -49,-66Z");
        c.Cloth(band, trim);
        using var star = Shape.Star(-14, -50, 15, 7.6f, 5, 2.4f);
        c.Metal(star, Palette.Gold);
        c.Line("M66,-138 L70,-122", Palette.Gold.Line, 2.4f);
        c.Metal(Shape.Star(71, -113, 11, 5.6f, 5, 2), Palette.Gold, 1.8f);
    }

    public static void StrawHat(SKCanvas c)
    {
        var straw = Tone.Of("#F2C45A");
        using var under = Shape.Svg("M-104,-28 C-90,2 -46,-12 4,-14 C52,-14 92,-6 108,-36 C90,-46 -90,-44 -104,-28Z");
        c.Cloth(under, straw with { Light = straw.Shade, Base = straw.Deep, Shade = straw.Line }, 1.8f);
        using var crown = Shape.Svg("M-48,-42 C-50,-82 -28,-98 4,-98 C38,-98 56,-80 52,-44 C28,-30 -26,-30 -48,-42Z");
        using var brim = Shape.Svg("M-108,-30 C-106,-50 -66,-56 -46,-52 C-28,-38 30,-38 50,-54 C74,-58 112,-56 112,-38 C90,-26 50,-32 4,-32 C-46,-32 -88,-20 -108,-30Z");
        foreach (var part in new[] { crown, brim })
        {
            c.Cloth(part, straw, 1.8f);
            c.Inside(part, () =>
            {
                for (int i = 0; i < 12; i++) c.Line(FormattableString.Invariant($"M-116,{-104 + (i * 8)} Q4,{-90 + (i * 8)} 120,{-106 + (i * 8)}"), straw.Deep.Fade(.4f), 1.3f);
            });
        }

        using var band = Shape.Svg("M-50,-46 C-28,-34 30,-34 54,-48 L54,-62 C30,-48 -26,-48 -50,-60Z");
        c.Cloth(band, Palette.Green, 1.6f);
        c.Flower(-34, -54, 14, Tone.Of("#FFF8EE"));
    }

    public static void Turban(SKCanvas c, Tone t)
    {
        foreach (var nodes in new[]
        {
            new[] { -48f, -22, 12, -30, -66, 22, 20, -84, 22, 50, -62, 12 },
            new[] { 52f, -22, 11, 40, -58, 20, -8, -72, 22, -48, -52, 12 },
            new[] { -52f, -16, 9, -24, -40, 14, 24, -44, 14, 54, -18, 8 },
        })
        {
            using var wrap = Ribbon.Flow(nodes);
            c.Cloth(wrap, t, 1.8f);
            using var fold = Ribbon.Flow(HairPainter.Beside(nodes, .3f, .1f, 1));
            c.Flat(fold, t.Deep.Fade(.5f));
        }

        c.Metal(Shape.Oval(4, -50, 17, 17), Palette.Gold, 1.8f);
        c.Cloth(Shape.Balls(-2, -56, 6.6f, 10, -56, 6.6f, -2, -44, 6.6f, 10, -44, 6.6f), Palette.Green, 1.3f);
    }

    /// <summary>The edge of a hood round the face. What is behind the head is <see cref="HoodBack"/>.</summary>
    public static void Hood(SKCanvas c, Tone t)
    {
        using var edge = Ribbon.Flow(-26, 64, 7, -54, 42, 10, -60, -6, 11, -46, -54, 13, 0, -78, 14, 48, -58, 12, 61, -8, 10, 54, 40, 9, 32, 62, 6);
        c.Cloth(edge, t, 1.6f);
        c.Inside(edge, () =>
        {
            foreach (var (x, y) in new[] { (-58f, 10f), (-34f, -56f), (20f, -68f), (56f, -34f) }) c.Fold(t, 2, x - 8, y - 8, x, y, x + 4, y + 12);
        });
    }

    public static void HoodBack(SKCanvas c, Tone t)
    {
        using var back = Shape.Svg("M-62,60 C-84,10 -78,-66 -8,-92 C0,-104 10,-104 14,-92 C74,-76 84,0 58,60Z");
        c.Cloth(back, t with { Base = t.Shade, Light = t.Base, Shade = t.Deep }, 1.8f);
    }

    public static void Toque(SKCanvas c)
    {
        using var puff = Shape.Balls(-34, -84, 25, -6, -100, 30, 28, -92, 27, 46, -74, 20, -44, -70, 18, 4, -74, 34);
        c.Cloth(puff, Palette.Snow, 1.8f);
        foreach (float x in new[] { -24f, 2f, 26f }) c.Fold(Palette.Snow, 2, x * 1.2f, -96, x, -76, x * .9f, -58);
        using var band = Shape.Svg("M-52,-34 C-30,-48 32,-48 54,-36 L50,-62 C30,-72 -28,-72 -48,-60Z");
        c.Cloth(band, Palette.Snow, 1.8f);
        c.Inside(band, () => c.Line("M-54,-42 C-30,-56 32,-56 56,-44", Palette.Red.Base, 5));
        Magic.Heart(c, 2, -52, .5f, Palette.Red);
    }

    /// <summary>A student's cap with a tassel.</summary>
    public static void Scholar(SKCanvas c, Tone t)
    {
        using var cap = Shape.Svg("M-52,-30 C-54,-56 -40,-68 2,-70 C44,-68 58,-54 55,-32 C32,-46 -30,-44 -52,-30Z");
        c.Cloth(cap, t, 1.8f);
        using var board = Shape.Round(5, (-86, -74), (4, -102), (92, -80), (4, -50));
        c.Cloth(board, t, 1.8f);
        c.Line("M4,-76 C-30,-70 -62,-62 -70,-36", Palette.Gold.Line, 5);
        c.Line("M4,-76 C-30,-70 -62,-62 -70,-36", Palette.Gold.Base, 2.8f);
        using var tassel = Shape.Svg("M-76,-38 L-64,-38 C-60,-24 -60,-14 -62,-6 L-80,-6 C-80,-16 -78,-26 -76,-38Z");
        c.Cloth(tassel, Palette.Gold, 1.5f);
        c.Metal(Shape.Oval(4, -76, 5, 4), Palette.Gold, 1.3f);
    }

    public static void TopHat(SKCanvas c, Tone t, Tone trim) => c.At(10, -62, .94f, () =>
    {
        using var pipe = Shape.Svg("M-36,0 C-34,-34 -40,-62 -46,-84 C-20,-98 26,-98 50,-84 C44,-62 38,-34 40,0 C20,12 -18,12 -36,0Z");
        c.Cloth(pipe, t, 1.9f);
        c.Cloth(Shape.Oval(2, -86, 47, 11), t, 1.7f);
        using var band = Shape.Svg("M-37,-2 C-18,9 20,9 40,-2 L40,-20 C20,-8 -18,-8 -37,-20Z");
        c.Cloth(band, trim, 1.6f);
        using var brim = Shape.Svg("M-72,-2 C-60,-18 -44,-12 -37,-2 C-18,9 20,9 40,-2 C50,-14 66,-18 78,-4 C60,20 -52,22 -72,-2Z");
        c.Cloth(brim, t, 1.9f);
        foreach (string loop in new[] { "M-26,-10 C-40,-26 -54,-24 -52,-10 C-52,2 -38,4 -26,-10Z", "M-26,-10 C-16,-26 -2,-24 -4,-10 C-6,2 -18,4 -26,-10Z" }) c.Cloth(Shape.Svg(loop), trim, 1.6f);
        c.Cloth(Shape.Oval(-26, -10, 6, 7), trim, 1.5f);
    }, 12);

    /// <summary>A cloth round the head, its knot and ends behind the ear.</summary>
    public static void Bandana(SKCanvas c, Tone t)
    {
        foreach (var end in new[] { Ribbon.Flow(-44, -24, 5, -74, -34, 9, -98, -22, 10, -122, -34, 0), Ribbon.Flow(-44, -20, 5, -70, -14, 8, -88, 6, 9, -110, 8, 0) }) c.Cloth(end, t, 1.7f);
        using var cloth = Shape.Svg("M-55,-10 C-62,-52 -36,-75 2,-75 C40,-75 62,-52 55,-14 C36,-34 -32,-36 -55,-10Z");
        c.Cloth(cloth, t, 1.8f);
        c.Inside(cloth, () =>
        {
            foreach (var (x, y) in new[] { (-36f, -36f), (-14f, -54f), (12f, -46f), (34f, -58f), (44f, -32f), (-2f, -68f), (-42f, -20f) }) c.Flat(Shape.Oval(x, y, 4.4f, 4.4f), SKColors.White.Fade(.92f));
        });
        c.Cloth(Shape.Oval(-50, -20, 9, 10), t, 1.6f);
    }

    /// <summary>A soft cap with a feather.</summary>
    public static void Beret(SKCanvas c, Tone t, Tone plume)
    {
        using var feather = Ribbon.Flow(-30, -66, 3, -48, -100, 11, -86, -124, 14, -128, -112, 0);
        c.Cloth(feather, plume, 1.7f);
        c.Fold(plume, 1.8f, -32, -70, -58, -104, -112, -114);
        using var cap = Shape.Svg("M-66,-34 C-78,-62 -44,-92 6,-92 C58,-92 84,-66 68,-40 C52,-26 20,-44 -4,-44 C-30,-42 -52,-22 -66,-34Z");
        c.Cloth(cap, t, 1.8f);
        c.Fold(t, 3, -40, -50, -20, -72, 12, -78);
        c.Cloth(Shape.Oval(8, -93, 7, 6), t, 1.6f);
        c.Metal(Shape.Star(-32, -58, 11, 5.5f, 5, 2), Palette.Gold, 1.5f);
    }

    public static void FlatCap(SKCanvas c, Tone t)
    {
        using var cap = Shape.Svg("M-56,-22 C-64,-58 -34,-78 6,-78 C46,-78 70,-58 64,-30 C40,-44 -26,-44 -56,-22Z");
        c.Cloth(cap, t, 1.8f);
        c.Inside(cap, () =>
        {
            for (int i = 0; i < 7; i++) c.Line(FormattableString.Invariant($"M{-60 + (i * 20)},-90 L{-64 + (i * 20)},-10 M-80,{-84 + (i * 11)} L80,{-86 + (i * 11)}"), t.Deep.Fade(.35f), 1.6f);
        });
        using var peak = Shape.Svg("M2,-42 C30,-46 62,-42 84,-22 C66,-16 24,-24 -4,-30Z");
        c.Cloth(peak, t, 1.8f);
        c.Cloth(Shape.Oval(4, -78, 6, 4), t, 1.4f);
    }

    /// <summary>A cook's cloth, tied behind.</summary>
    public static void Kerchief(SKCanvas c, Tone t)
    {
        using var cloth = Shape.Svg("M-56,-6 C-64,-52 -36,-76 2,-76 C42,-76 64,-52 57,-10 C44,-26 28,-36 4,-36 C-22,-36 -42,-24 -56,-6Z");
        c.Cloth(cloth, t, 1.8f);
        c.Inside(cloth, () =>
        {
            foreach (var (x, y) in new[] { (-40f, -40f), (-16f, -58f), (14f, -52f), (40f, -44f), (-50f, -18f), (50f, -22f) }) c.At(x, y, 1, () => c.Flat(Shape.Svg("M0,-7 C6,-4 5,5 0,7 C-5,5 -6,-4 0,-7Z"), SKColors.White.Fade(.95f)), x * .5f);
        });
        foreach (string ear in new[] { "M-2,-74 C-20,-92 -40,-92 -40,-80 C-34,-68 -16,-68 -2,-70Z", "M4,-74 C20,-94 42,-92 40,-80 C34,-68 16,-68 4,-70Z" }) c.Cloth(Shape.Svg(ear), t, 1.7f);
        c.Cloth(Shape.Oval(1, -73, 8, 7), t, 1.5f);
    }

    /// <summary>What grows on somebody who stands still for long.</summary>
    public static void Mushrooms(SKCanvas c)
    {
        foreach (var (x, y, size, turn, color) in new[] { (-26f, -58f, 1.1f, -16f, "#F0604E"), (14f, -66f, .8f, 10f, "#F0604E"), (38f, -54f, .6f, 24f, "#F0604E") })
            c.At(x, y, size, () =>
            {
                c.Cloth(Shape.Svg("M-7,6 L-6,-20 L6,-20 L7,6Z"), Palette.Cream, 1.6f);
                using var cap = Shape.Svg("M-26,-18 C-26,-46 26,-46 26,-18 C14,-12 -14,-12 -26,-18Z");
                c.Cloth(cap, Tone.Of(color), 1.8f);
                foreach (var (dx, dy) in new[] { (-11f, -26f), (5f, -32f), (14f, -23f) }) c.Flat(Shape.Oval(dx, dy, 3.6f, 3), SKColors.White);
            }, turn);
    }
}
