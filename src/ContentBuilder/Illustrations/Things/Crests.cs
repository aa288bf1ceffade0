using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>
/// What awakened heroes wear on the head, in head units: most of it over the hat that they always had. The large pictures and the battle's
/// figures show the same, so each must be known by its outline alone.
/// </summary>
internal static class Crests
{
    /// <summary>The Lamplighter's: a lantern's flame between two wings of gold.</summary>
    public static void FlameCirclet(SKCanvas c)
    {
        foreach (int side in new[] { -1, 1 })
            foreach (var (turn, reach) in new[] { (-8f, 30f), (-34f, 42f), (-60f, 50f) })
                c.At(side * 46, -26, 1, () => c.Metal(Ribbon.Flow(0, 4, 6, reach * .5f, -4, 8.4f, reach, 5, 0), Palette.Gold, 1.6f), side * turn, side < 0);
        using var band = Ribbon.Flow(-54, -18, 5, -34, -36, 6, 3, -43, 7, 38, -36, 6, 55, -18, 5);
        c.Metal(band, Palette.Gold, 1.7f);
        Magic.Flame(c, 3, -36, .62f, Tone.Of("#FF8A2E"));
        c.Metal(Shape.Svg("M-13,-38 C-8,-28 14,-28 19,-38 L14,-26 L-8,-26Z"), Palette.Gold, 1.5f);
    }

    /// <summary>The witch's: stars that keep their way round the hat.</summary>
    public static void StarOrbit(SKCanvas c)
    {
        c.At(2, -84, 1, () =>
        {
            using var way = Shape.Oval(0, 0, 94, 20);
            c.Inside(new SKRect(-130, 2, 130, 60), () =>
            {
                c.Rim(way, Palette.Gold.Line, 9);
                c.Rim(way, Palette.Gold.Light, 4.6f);
            });
            c.Metal(Shape.Star(-94, -2, 21, 10.5f, 5, 3), Palette.Gold, 1.8f);
            c.Metal(Shape.Star(94, 0, 17, 8.5f, 5, 3), Palette.Gold, 1.8f);
            c.Metal(Shape.Star(38, 20, 11, 5.5f, 5, 2), Palette.Gold, 1.6f);
            c.Glow(Shape.Oval(-34, 19, 9, 9), Tone.Of("#FF8FC0"), 6);
        }, -10);
        using var moon = Shape.Svg("M14,-74 C-18,-78 -32,-46 -10,-32 C6,-24 26,-32 30,-48 C16,-42 2,-48 2,-60 C2,-68 8,-72 14,-74Z");
        c.Metal(moon, Palette.Gold, 1.8f);
    }

    /// <summary>The smith's helmet of thunder. It takes the place of his old one.</summary>
    public static void ThunderHelm(SKCanvas c)
    {
        foreach (int side in new[] { -1, 1 })
        {
            using var horn = Ribbon.Flow(side * 40, -42, 20, side * 76, -42, 20, side * 112, -62, 17, side * 120, -112, 12, side * 100, -156, 7, side * 92, -182, 0);
            c.Cloth(horn, Tone.Of("#FFF0D2"), 1.8f);
            c.Inside(horn, () =>
            {
                c.Metal(Shape.Box(side > 0 ? 74 : -134, -200, 60, 82, 4), Palette.Gold, 1.6f);
                for (int i = 0; i < 3; i++) c.Line(FormattableString.Invariant($"M{side * (70 + (i * 18))},-80 L{side * (74 + (i * 18))},-24"), Tone.Of("#C89A6A").Base, 2.4f);
            });
            c.Metal(Shape.Oval(side * 55, -46, 11, 22), Palette.Gold, 1.8f);
        }

        using var dome = Shape.Svg("M-57,-14 C-64,-66 -36,-92 2,-92 C42,-92 66,-66 57,-16 C30,-32 -30,-30 -57,-14Z");
        c.Metal(dome, Palette.Gold, 2);
        foreach (var (x, high) in new[] { (-28f, 26f), (33f, 26f), (3f, 44f) }) c.Metal(Shape.Svg(FormattableString.Invariant($"M{x - 13},{-80 - (high * .1f)} L{x},{-84 - high} L{x + 13},{-80 - (high * .1f)} L{x},-72Z")), Palette.Steel, 1.6f);
        using var band = Shape.Svg("M-60,-8 C-30,-26 32,-28 60,-10 L58,-30 C32,-46 -30,-44 -60,-27Z");
        c.Metal(band, Palette.Steel, 1.8f);
        using var bolt = Shape.Svg("M9,-70 L-12,-42 L1,-42 L-6,-20 L18,-48 L5,-48Z");
        c.Glow(bolt, Palette.Blue, 7);
    }

    /// <summary>The gardener's: two young branches that did not ask.</summary>
    public static void BlossomTwigs(SKCanvas c)
    {
        foreach (int side in new[] { -1, 1 })
        {
            using (var twig = Ribbon.Flow(side * 26, -48, 6, side * 40, -82, 6, side * 66, -104, 5, side * 74, -134, 2)) c.Cloth(twig, Palette.Wood, 1.7f);
            using (var fork = Ribbon.Flow(side * 48, -88, 5, side * 74, -92, 4.4f, side * 94, -84, 2)) c.Cloth(fork, Palette.Wood, 1.7f);
            foreach (var (x, y, turn) in new[] { (50f, -112f, -30f), (90f, -102f, 70f), (38f, -70f, -70f) }) c.At(side * x, y, 1.1f, () => c.Cloth(Shape.Svg("M0,2 C-9,-4 -9,-16 0,-24 C9,-16 9,-4 0,2Z"), Tone.Of("#7ED04A"), 1.6f), side * turn);
            foreach (var (x, y, r, color) in new[] { (74f, -136f, 17f, "#FF8AB4"), (98f, -84f, 14f, "#FFF8EE"), (60f, -96f, 12f, "#FFC24A") }) c.Flower(side * x, y, r, Tone.Of(color));
        }

        Magic.Bloom(c, 3, -60, .52f, Tone.Of("#FF6FA8"));
    }

    /// <summary>The thief's: the moon itself, between her ears.</summary>
    public static void ThiefsMoon(SKCanvas c)
    {
        using var band = Ribbon.Flow(-50, -18, 3, -30, -38, 4.4f, 3, -44, 5, 36, -38, 4.4f, 52, -20, 3);
        c.Metal(band, Palette.Gold, 1.5f);
        c.Halo(3, -86, 62, Palette.Yellow.Light, .8f);
        using var moon = Shape.Svg("M3,-44 C-30,-46 -44,-76 -32,-104 C-28,-114 -22,-120 -15,-124 C-20,-100 -12,-78 3,-76 C18,-78 26,-100 21,-124 C28,-120 34,-114 38,-104 C50,-76 36,-46 3,-44Z");
        c.Metal(moon, Palette.Gold, 2);
        c.Glow(Shape.Round(3, (3, -118), (13, -100), (3, -82), (-7, -100)), Tone.Of("#FF5AA8"), 7);
    }

    /// <summary>The inventor's: now he can look down on the big ones.</summary>
    public static void Propeller(SKCanvas c)
    {
        using (var rod = Ribbon.Of(4, -60, 6, 5, -118, 5)) c.Metal(rod, Palette.Gold, 1.7f);
        c.Metal(Shape.Star(4, -78, 24, 17, 9, 2), Palette.Gold, 1.8f);
        c.Cloth(Shape.Oval(4, -78, 9, 9), Palette.Red, 1.6f);
        foreach (int side in new[] { -1, 1 })
        {
            using var blade = Shape.Svg(FormattableString.Invariant($"M{5 + (side * 3)},-122 C{5 + (side * 30)},{-144 - (side * 3)} {5 + (side * 78)},{-146 - (side * 4)} {5 + (side * 92)},{-128 - (side * 4)} C{5 + (side * 84)},{-112 - (side * 3)} {5 + (side * 34)},-110 {5 + (side * 3)},-118Z"));
            c.Cloth(blade, side < 0 ? Palette.Red : Tone.Of("#FFF0D4"), 1.9f, .9f);
        }

        c.Metal(Shape.Oval(5, -121, 11, 10), Palette.Gold, 1.8f);
    }

    /// <summary>The guard's: her helmet has earned its wings.</summary>
    public static void HelmWings(SKCanvas c)
    {
        foreach (int side in new[] { -1, 1 })
            c.At(side * 50, -30, 1, () =>
            {
                foreach (var (turn, reach, wide) in new[] { (-22f, 56f, 9f), (-42f, 78f, 10f), (-60f, 96f, 11f), (-76f, 106f, 11f) })
                    c.At(0, 0, 1, () =>
                    {
                        using var feather = Ribbon.Flow(0, 2, wide * .6f, reach * .45f, -7, wide, reach * .8f, -5, wide * .9f, reach, 7, 0);
                        c.Cloth(feather, Palette.Snow with { Line = Palette.Blue.Line }, 1.7f);
                        c.Fold(Palette.Blue, 1.2f, reach * .3f, -4, reach * .6f, -6, reach * .9f, 2);
                    }, turn);
                c.Metal(Shape.Oval(0, 0, 15, 15), Palette.Gold, 1.8f);
                c.Glow(Shape.Oval(0, 0, 8, 8), Palette.Blue, 5);
            }, 0, side < 0);
        c.Metal(Shape.Star(4, -52, 20, 10, 4, 2), Palette.Gold, 1.8f);
    }

    /// <summary>The archer's: the forest has made him its stag.</summary>
    public static void Antlers(SKCanvas c)
    {
        foreach (int side in new[] { -1, 1 })
        {
            foreach (var tine in new[]
            {
                Ribbon.Flow(side * 54, -104, 6, side * 58, -124, 5, side * 44, -144, 0),
                Ribbon.Flow(side * 74, -110, 6, side * 102, -106, 5, side * 118, -122, 0),
                Ribbon.Flow(side * 26, -64, 9, side * 40, -90, 9, side * 72, -100, 8, side * 90, -130, 6, side * 84, -160, 0),
            }) c.Metal(tine, Palette.Gold, 1.8f);
            foreach (var (x, y, turn) in new[] { (44f, -88f, -40f), (92f, -116f, 40f) }) c.At(side * x, y, .9f, () => c.Cloth(Shape.Svg("M0,2 C-9,-4 -9,-16 0,-24 C9,-16 9,-4 0,2Z"), Palette.Green, 1.6f), side * turn);
        }

        using var leaf = Shape.Svg("M3,-46 C-17,-54 -19,-76 3,-92 C25,-76 23,-54 3,-46Z");
        c.Metal(leaf, Palette.Gold, 1.8f);
        c.Glow(Shape.Oval(3, -66, 7, 10), Palette.Green, 5);
    }

    /// <summary>The baker's: the berry on top.</summary>
    public static void BerryCrown(SKCanvas c)
    {
        using var crown = Shape.Svg("M-56,-30 C-58,-48 -62,-62 -66,-76 C-54,-72 -46,-66 -40,-58 C-36,-72 -30,-82 -22,-90 C-14,-80 -10,-72 -7,-62 C-4,-76 0,-88 4,-98 C9,-88 13,-76 15,-62 C19,-72 24,-80 31,-90 C38,-82 43,-72 47,-58 C53,-66 60,-72 70,-76 C66,-62 62,-48 59,-32 C32,-44 -30,-43 -56,-30Z");
        c.Metal(crown, Palette.Gold, 1.9f);
        foreach (var (x, y, r) in new[] { (-42f, -42f, 5f), (45f, -43f, 5f) }) c.Cloth(Shape.Oval(x, y, r, r), Tone.Of("#FF6FA8"), 1.4f);
        Magic.Heart(c, 3, -56, .5f, Palette.Red);
        Marvels.Berry(c, 4, -142, 1.5f);
    }

    /// <summary>The prince's crown, the day it fits. It takes the place of his old one.</summary>
    public static void SunCrown(SKCanvas c) => c.At(-3, -54, .97f, () =>
    {
        foreach (var (turn, reach) in new[] { (-64f, 62f), (-38f, 74f), (38f, 74f), (64f, 62f) }) c.At(0, 4, 1, () => c.Metal(Shape.Svg(FormattableString.Invariant($"M-11,-20 L0,{-reach} L11,-20Z")), Tone.Of("#FF9A3A"), 1.6f), turn);
        using var crown = Shape.Svg("M-42,8 C-46,-14 -52,-34 -58,-50 C-44,-42 -34,-32 -27,-20 C-22,-40 -12,-58 0,-74 C12,-58 22,-40 27,-20 C34,-32 44,-42 58,-50 C52,-34 46,-14 42,8 C20,20 -20,20 -42,8Z");
        c.Metal(crown, Palette.Gold, 2);
        foreach (var (x, y) in new[] { (-58f, -53f), (58f, -53f) }) c.Cloth(Shape.Oval(x, y, 6.4f, 6.4f), Palette.Purple, 1.7f);
        c.Metal(Shape.Star(0, -72, 17, 10, 8, 2), Palette.Gold, 1.7f);
        c.Glow(Shape.Oval(0, -22, 11, 14), Palette.Red, 6);
        foreach (float x in new[] { -25f, 25f }) c.Cloth(Shape.Oval(x, -3, 5, 6), Palette.Purple, 1.5f);
    }, -7);

    /// <summary>The moon reader's. It takes the place of her old tiara.</summary>
    public static void FullMoon(SKCanvas c)
    {
        using var band = Ribbon.Flow(-54, -10, 4, -34, -36, 6, 3, -44, 7, 38, -36, 6, 56, -12, 4);
        c.Metal(band, Palette.Gold, 1.7f);
        c.Halo(3, -100, 92, Palette.Yellow.Light, .8f);
        using var moon = Shape.Svg("M3,-42 C-50,-44 -76,-88 -58,-134 C-52,-148 -42,-158 -32,-164 C-44,-122 -26,-86 3,-84 C32,-86 50,-122 38,-164 C48,-158 58,-148 64,-134 C82,-88 56,-44 3,-42Z");
        c.Metal(moon, Palette.Gold, 2.2f);
        using var star = Shape.Star(3, -124, 27, 13, 5, 4);
        c.Glow(star, Palette.Purple, 11);
        foreach (var (x, y) in new[] { (-56f, 10f), (-56f, 28f), (58f, 10f), (58f, 28f) }) c.Toy(Shape.Oval(x, y, 6, 6), Palette.Snow, 1.6f);
    }

    /// <summary>The harbour boy's: an admiral's, won at cards. It takes the place of the cloth.</summary>
    public static void Bicorne(SKCanvas c)
    {
        foreach (var (nodes, t) in new[] { (new[] { 44f, -66, 5, 66, -108, 15, 100, -128, 18, 130, -104, 0 }, Palette.Red), (new[] { 38f, -62, 5, 44, -112, 14, 66, -146, 16, 96, -148, 0 }, Palette.Snow) })
        {
            using var plume = Ribbon.Flow(nodes);
            c.Cloth(plume, t, 1.8f);
            c.Fold(t, 1.8f, nodes[0], nodes[1], nodes[3], nodes[4], nodes[6] + 6, nodes[7] + 4);
        }

        using var hat = Shape.Svg("M-96,-24 C-104,-40 -88,-50 -70,-58 C-54,-96 -28,-116 4,-116 C38,-116 62,-94 76,-58 C92,-50 108,-42 100,-26 C74,-40 40,-44 4,-43 C-34,-43 -70,-38 -96,-24Z");
        c.Cloth(hat, Tone.Of("#2E56CC"), 2);
        using var trim = Ribbon.Flow(-94, -32, 4, -68, -64, 5, -44, -100, 5, 4, -118, 5.4f, 50, -100, 5, 74, -64, 5, 98, -34, 4);
        c.Metal(trim, Palette.Gold, 1.6f);
        c.Metal(Shape.Oval(4, -76, 23, 23), Palette.Gold, 1.8f);
        c.Line("M4,-88 L4,-64 M-8,-72 C-6,-62 14,-62 16,-72 M-3,-83 L11,-83", Palette.Blue.Line, 4.4f);
    }

    /// <summary>The student's owl. It has read everything and says nothing.</summary>
    public static void Owl(SKCanvas c) => c.At(6, -92, 1, () =>
    {
        var down = Tone.Of("#FFF0D4");
        foreach (int side in new[] { -1, 1 }) c.Cloth(Shape.Svg(FormattableString.Invariant($"M{side * 22},-50 C{side * 54},-46 {side * 60},-16 {side * 44},4 C{side * 34},2 {side * 26},-8 {side * 22},-18Z")), Tone.Of("#F2A93A"), 1.8f);
        using var body = Shape.Svg("M-34,-28 C-38,-54 -40,-72 -36,-88 C-26,-84 -18,-78 -12,-74 C-4,-76 8,-76 14,-74 C20,-78 28,-84 38,-88 C42,-72 40,-54 36,-28 C34,0 18,8 1,8 C-16,8 -32,0 -34,-28Z");
        c.Cloth(body, Tone.Of("#FFC24A"), 2);
        c.Cloth(Shape.Oval(1, -16, 20, 22), down, 1.4f);
        foreach (int side in new[] { -1, 1 })
        {
            c.Cloth(Shape.Oval(1 + (side * 15), -52, 17, 17), down, 1.7f);
            c.Flat(Shape.Oval(2 + (side * 14), -51, 9.6f, 10), Palette.Ink);
            c.Flat(Shape.Oval(-1 + (side * 14), -55, 3.6f, 3.8f), SKColors.White);
        }

        c.Cloth(Shape.Svg("M-6,-46 L8,-46 L1,-34Z"), Tone.Of("#FF8A2E"), 1.5f);
        c.Line("M-9,-20 L-4,-15 L1,-20 L6,-15 L11,-20 M-4,-8 L1,-3 L6,-8", Tone.Of("#E0A050").Base, 2.4f);
    }, -3);

    /// <summary>The busker's: three feathers, for three streets that danced.</summary>
    public static void Plumes(SKCanvas c)
    {
        foreach (var (color, nodes) in new[]
        {
            ("#8BEBFF", new[] { -36f, -56, 5, -84, -66, 15, -128, -58, 18, -162, -22, 0 }),
            ("#FF8FD0", new[] { -34f, -60, 5, -76, -92, 17, -124, -106, 20, -166, -82, 0 }),
            ("#FFE27A", new[] { -28f, -64, 5, -44, -112, 17, -84, -146, 20, -132, -150, 0 }),
        })
        {
            var t = Tone.Of(color);
            using var plume = Ribbon.Flow(nodes);
            c.Cloth(plume, t, 1.8f);
            c.Fold(t, 2, nodes[0], nodes[1], nodes[3], nodes[4], nodes[6], nodes[7], nodes[9] + 12, nodes[10] + 4);
        }

        c.Metal(Shape.Star(-32, -58, 23, 11.5f, 5, 3), Palette.Gold, 1.9f);
        c.Glow(Shape.Oval(-32, -58, 7.4f, 7.4f), Palette.Purple, 5);
    }

    /// <summary>The captain's: her oldest enemy, tamed.</summary>
    public static void FirePlume(SKCanvas c)
    {
        foreach (var (x, y, size, lean) in new[] { (-48f, -64f, .7f, -44f), (52f, -64f, .7f, 38f), (-26f, -78f, .8f, -18f), (30f, -80f, .76f, 16f), (2f, -82f, .92f, 0f) }) Magic.Flame(c, x, y, size, Tone.Of("#FF8A2E"), lean);
        using var crest = Ribbon.Flow(-58, -44, 5, -38, -76, 8, 3, -92, 9, 42, -78, 8, 62, -46, 5);
        c.Metal(crest, Palette.Gold, 1.8f);
        foreach (float x in new[] { -32f, 36f }) c.Cloth(Shape.Oval(x, -80, 5, 5), Palette.Red, 1.4f);
    }

    /// <summary>The fortune teller's: feathers with eyes see round corners.</summary>
    public static void PeacockFan(SKCanvas c)
    {
        foreach (var (turn, reach) in new[] { (-66f, 84f), (66f, 84f), (-36f, 96f), (36f, 96f), (0f, 104f) })
            c.At(4, -52, 1, () =>
            {
                var t = Tone.Of("#1FA880");
                using var feather = Shape.Svg(FormattableString.Invariant($"M-3,0 L-4,{-reach + 40} C-22,{-reach + 30} -24,{-reach - 4} 0,{-reach - 10} C24,{-reach - 4} 22,{-reach + 30} 4,{-reach + 40} L3,0Z"));
                c.Cloth(feather, t, 1.8f);
                c.Cloth(Shape.Oval(0, -reach + 15, 12.5f, 14), Palette.Gold, 1.3f);
                c.Cloth(Shape.Oval(0, -reach + 17, 7.6f, 8.6f), Tone.Of("#6A3AE0"), 1.2f);
                c.Flat(Shape.Oval(-2, -reach + 14, 2.4f, 2.8f), SKColors.White);
            }, turn);
        c.Metal(Shape.Star(4, -48, 27, 20, 10, 2), Palette.Gold, 1.8f);
        c.Glow(Shape.Oval(4, -48, 12, 12), Palette.Green, 7);
    }

    /// <summary>The wind-up knight's: what is left over, it keeps between two coils.</summary>
    public static void Coils(SKCanvas c)
    {
        foreach (int side in new[] { -1, 1 })
        {
            using (var rod = Ribbon.Of(side * 46, -40, 6, side * 66, -108, 5)) c.Metal(rod, Palette.Steel, 1.7f);
            for (int i = 0; i < 3; i++) c.At(side * (52 + (i * 5)), -62 - (i * 16), 1, () => c.Metal(Shape.Oval(0, 0, 14 - (i * 2), 5.6f), Palette.Gold, 1.5f), side * 16);
            c.Glow(Shape.Oval(side * 68, -120, 14, 14), Palette.Blue, 10);
        }

        Magic.Bolt(c, -62, -124, 62, -124, 3.4f, Palette.Blue);
        c.Metal(Shape.Svg("M-34,-46 L-26,-66 L-10,-54 L3,-76 L16,-54 L32,-66 L40,-46 C20,-56 -14,-56 -34,-46Z"), Palette.Gold, 1.8f);
    }

    /// <summary>The duellist's: for ladies who have won everything.</summary>
    public static void RoseHat(SKCanvas c)
    {
        foreach (var (color, nodes) in new[] { ("#B080F0", new[] { -24f, -66, 5, -66, -78, 16, -108, -66, 18, -138, -28, 0 }), ("#FFF6FF", new[] { -20f, -70, 5, -52, -112, 17, -100, -124, 20, -140, -92, 0 }) })
        {
            using var plume = Ribbon.Flow(nodes);
            c.Cloth(plume, Tone.Of(color), 1.8f);
            c.Fold(Tone.Of("#B080F0"), 1.8f, nodes[0], nodes[1], nodes[3], nodes[4], nodes[6], nodes[7]);
        }

        foreach (var (x, y, size) in new[] { (-36f, -56f, .36f), (26f, -64f, .34f), (-6f, -62f, .48f) }) Magic.Bloom(c, x, y, size, Tone.Of("#FF6FA8"));
    }

    /// <summary>The mermaid's: a reef, with everything that lives in it.</summary>
    public static void Reef(SKCanvas c)
    {
        var coral = Tone.Of("#FF6F86");
        foreach (int side in new[] { -1, 1 })
            foreach (var branch in new[]
            {
                Ribbon.Flow(side * 50, -92, 6, side * 46, -112, 6, side * 34, -126, 5), Ribbon.Flow(side * 66, -90, 6, side * 86, -92, 6, side * 100, -84, 5),
                Ribbon.Flow(side * 34, -42, 8, side * 44, -72, 8, side * 62, -92, 7.4f, side * 66, -116, 7, side * 80, -130, 6),
            }) c.Cloth(branch, coral, 1.8f);
        using var band = Ribbon.Flow(-52, -20, 4, -32, -42, 6, 3, -48, 6.4f, 38, -42, 6, 54, -22, 4);
        c.Metal(band, Palette.Gold, 1.6f);
        using var shell = Shape.Svg("M3,-38 C-26,-46 -46,-72 -38,-98 C-26,-114 -10,-106 3,-118 C16,-106 32,-114 44,-98 C52,-72 32,-46 3,-38Z");
        c.Cloth(shell, Tone.Of("#FFD9A0"), 2);
        for (int i = -2; i <= 2; i++) c.Fold(Tone.Of("#FFB070"), 2.4f, 3, -44, 3 + (i * 10), -72, 3 + (i * 15), -104 + (i * i * 2));
        c.Toy(Shape.Oval(3, -48, 12, 12), Palette.Snow, 1.9f, 5, .7f);
        foreach (float x in new[] { -36f, 42f }) c.Toy(Shape.Oval(x, -38, 7, 7), Palette.Snow, 1.6f);
    }

    /// <summary>The farm girl's: the field came along.</summary>
    public static void HarvestWreath(SKCanvas c)
    {
        foreach (var (x, lean, high) in new[] { (-44f, -34f, 74f), (50f, 32f, 74f), (-24f, -16f, 88f), (30f, 14f, 88f), (3f, 0f, 96f) })
            c.At(x, -52, 1, () =>
            {
                using (var stem = Ribbon.Of(0, 0, 3, 0, -high * .6f, 3)) c.Cloth(stem, Tone.Of("#E0B040"), 1.5f);
                for (int i = 0; i < 7; i++) c.At(i % 2 == 0 ? -6 : 6, (-high * .5f) - (i * 7), .72f, () => c.Cloth(Shape.Svg("M0,4 C-10,-5 -10,-19 0,-30 C10,-19 10,-5 0,4Z"), Tone.Of("#FFD04A"), 2), i % 2 == 0 ? -26 : 26);
            }, lean);
        foreach (var (x, y, r) in new[] { (-44f, -44f, 21f), (52f, -46f, 20f), (4f, -44f, 26f) })
        {
            for (int i = 0; i < 12; i++) c.At(x, y, r / 26, () => c.Cloth(Shape.Svg("M0,-8 C-9,-16 -7,-28 0,-34 C7,-28 9,-16 0,-8Z"), Tone.Of("#FFB82E"), 1.6f), i * 30);
            c.Cloth(Shape.Oval(x, y, r * .46f, r * .46f), Tone.Of("#8A5236"), 1.6f);
        }
    }

    /// <summary>The candle spirit's: enough for a whole cake.</summary>
    public static void CandleRing(SKCanvas c) => c.At(3, -56, 1, () =>
    {
        using var ring = Shape.Oval(0, 0, 84, 20);
        foreach (float x in new[] { -82f, 82f }) Candle(x, -4, .72f);
        c.Inside(new SKRect(-110, -2, 110, 40), () =>
        {
            c.Rim(ring, Palette.Gold.Line, 14);
            c.Rim(ring, Palette.Gold.Base, 9);
            c.Rim(ring, Palette.Gold.Light, 3);
        });
        foreach (float x in new[] { -48f, 48f }) Candle(x, 12, .6f);

        void Candle(float x, float y, float size)
        {
            c.Cloth(Shape.Box(x - 7, y - 24, 14, 26, 4), Tone.Of("#FFF0DC"), 1.7f);
            Magic.Flame(c, x, y - 22, size, Tone.Of("#FF9A2E"));
        }
    });
}
