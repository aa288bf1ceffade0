using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>The weapons of a pillow fight. Both looks of its champion are painted with them.</summary>
internal static class Pillows
{
    private static readonly Tone Linen = Tone.Of("#FFF8EA"), Ticking = Tone.Of("#5AA8E8");

    /// <summary>A pillow held by one corner, upright with the grip at (0, 0).</summary>
    public static void Pillow(SKCanvas c) => Pillow(c, Linen, Ticking);

    /// <summary>The champion's: silk, gold and a great many geese.</summary>
    public static void GrandPillow(SKCanvas c)
    {
        c.Halo(0, -112, 130, Palette.Sun, .7f);
        Pillow(c, Linen, Tone.Of("#E8434A"));
        foreach (var (x, y) in new[] { (-74f, -192f), (76f, -196f), (64f, -40f) })
        {
            c.Metal(Shape.Oval(x, y, 10, 10), Palette.Gold, 1.9f);
            c.Metal(Shape.Svg(FormattableString.Invariant($"M{x - 6},{y + 8} L{x + 6},{y + 8} L{x + 11},{y + 32} L{x - 11},{y + 32}Z")), Palette.Gold, 1.8f);
        }
    }

    private static void Pillow(SKCanvas c, Tone linen, Tone stripes)
    {
        using var pillow = Shape.Svg("M-6,6 C-22,-4 -44,-18 -62,-22 C-78,-30 -72,-46 -68,-62 C-62,-96 -64,-136 -74,-170 C-82,-194 -66,-202 -48,-194 C-14,-182 26,-184 58,-196 C78,-202 86,-190 78,-170 C66,-138 66,-98 72,-62 C78,-40 70,-28 52,-28 C34,-24 18,-8 8,6 C4,12 -2,12 -6,6Z");
        c.Cloth(pillow, linen, 2.6f);
        c.Inside(pillow, () =>
        {
            foreach (float x in new[] { -44f, -14f, 16f, 46f })
            {
                c.Line(FormattableString.Invariant($"M{x * 1.2f},-210 Q{x * .8f},-110 {x * .9f},20"), stripes.Base, 7);
                c.Line(FormattableString.Invariant($"M{(x * 1.2f) + 7},-210 Q{(x * .8f) + 7},-110 {(x * .9f) + 7},20"), stripes.Light, 2);
            }

            Studio.Shade(c, pillow, linen.Deep.Fade(.5f), 16, .3f);
            Studio.Catch(c, pillow, SKColors.White.Fade(.9f), 5);
        });
        c.Fold(linen, 3, -4, 0, -14, -24, -34, -44);
        c.Fold(linen, 3, 6, -2, 16, -26, 40, -44);
        c.Fold(linen, 2.4f, -66, -178, -48, -160, -40, -142);
        c.Fold(linen, 2.4f, 70, -180, 54, -160, 46, -144);
    }

    public static void Feather(SKCanvas c, float x, float y, float size, float turn) => c.At(x, y, size, () =>
    {
        c.Cloth(Shape.Svg("M0,26 C-16,12 -17,-14 4,-30 C16,-12 13,12 0,26Z"), Palette.Snow, 1.8f);
        c.Line("M0,34 C0,14 1,-6 4,-20", Palette.Snow.Line, 1.7f);
    }, turn);

    /// <summary>A sleeping mask, pushed up on the forehead, in head units. Its own eyes are shut.</summary>
    public static void Mask(SKCanvas c)
    {
        using (var band = Ribbon.Flow(-55, -16, 5, -34, -40, 6, 4, -46, 6, 40, -42, 6, 57, -18, 5)) c.Cloth(band, Tone.Of("#3E8A5A"), 1.7f);
        using var mask = Shape.Svg("M-42,-40 C-42,-60 -20,-66 4,-62 C28,-67 52,-60 52,-42 C52,-24 24,-22 12,-32 C8,-36 2,-36 -2,-32 C-14,-20 -42,-22 -42,-40Z");
        c.Cloth(mask, Tone.Of("#FFD24A"), 2);
        c.Line("M-31,-44 Q-20,-34 -9,-43 M18,-44 Q29,-35 41,-45 M-27,-38 L-30,-33 M-20,-36 L-21,-31 M-13,-38 L-11,-34 M22,-39 L20,-34 M30,-37 L30,-32 M37,-39 L40,-34", Palette.Gold.Line, 2.6f);
    }

    /// <summary>A crown of goose feathers over the mask.</summary>
    public static void Headdress(SKCanvas c)
    {
        foreach (var (turn, size) in new[] { (-62f, .9f), (62f, .9f), (-38f, 1.1f), (38f, 1.1f), (-14f, 1.25f), (14f, 1.25f) })
            c.At(4, -26, 1, () => Feather(c, 0, -60, size, 0), turn);
        Mask(c);
    }

    /// <summary>A champion's belt buckle.</summary>
    public static void Buckle(SKCanvas c)
    {
        c.Metal(Shape.Svg("M-34,-16 C-20,-24 20,-24 34,-16 C38,-6 38,6 34,16 C20,24 -20,24 -34,16 C-38,6 -38,-6 -34,-16Z"), Palette.Gold, 2.2f);
        c.Cloth(Shape.Oval(0, 0, 17, 14), Palette.Red, 1.7f);
        c.Line("M-7,-6 L6,-6 L-7,6 L7,6", SKColors.White, 3.4f);
        foreach (float x in new[] { -26f, 26f }) c.Metal(Shape.Star(x, 0, 6, 3, 5, 1), Palette.Snow, 1.2f);
    }
}
