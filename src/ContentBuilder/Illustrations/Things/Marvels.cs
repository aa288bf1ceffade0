using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>What awakened heroes hold who never liked weapons, upright with the grip at (0, 0). See <see cref="Treasures"/>.</summary>
internal static class Marvels
{
    /// <summary>The gardener's can, which waters with spring. It hangs from its handle.</summary>
    public static void BloomCan(SKCanvas c)
    {
        c.Halo(10, 50, 120, Tone.Of("#FF9CC4").Light, .3f);
        using (var handle = Ribbon.Flow(-52, 46, 5, -46, 4, 6, 0, -4, 6.4f, 42, 6, 6, 48, 34, 5)) c.Metal(handle, Palette.Green);
        using (var spout = Ribbon.Flow(36, 84, 13, 74, 60, 9, 98, 26, 7, 106, 12, 6)) c.Metal(spout, Palette.Gold);
        using var can = Shape.Svg("M-56,40 C-40,28 36,28 52,40 C66,70 62,106 44,118 C18,130 -24,130 -48,118 C-66,106 -70,70 -56,40Z");
        c.Metal(can, Palette.Gold, 2.4f);
        using var leaves = Ribbon.Flow(-58, 52, 5, -30, 62, 7, 0, 56, 7, 30, 62, 7, 56, 50, 5);
        c.Cloth(leaves, Palette.Green, 1.8f);
        Magic.Bloom(c, -4, 84, .68f, Tone.Of("#FF8AB4"));
        Magic.Bloom(c, 110, 2, .66f, Tone.Of("#FF6FA8"));
    }

    /// <summary>The inventor's rocket. It ticks, so it works.</summary>
    public static void Rocket(SKCanvas c)
    {
        Magic.Flame(c, 0, 4, .62f, Tone.Of("#FF8A2E"), 180);
        foreach (int side in new[] { -1, 1 }) c.Metal(Shape.Svg(FormattableString.Invariant($"M{side * 20},-84 C{side * 50},-66 {side * 60},-36 {side * 56},0 C{side * 44},-14 {side * 30},-20 {side * 16},-20Z")), Palette.Gold, 2.4f);
        using var body = Shape.Svg("M-24,-8 C-40,-60 -36,-128 0,-196 C36,-128 40,-60 24,-8 C10,-2 -10,-2 -24,-8Z");
        c.Cloth(body, Palette.Red, 2.6f, .9f);
        c.Inside(body, () =>
        {
            c.Metal(Shape.Svg("M-50,-210 L50,-210 L50,-138 C20,-128 -20,-128 -50,-138Z"), Palette.Gold, 2);
            c.Metal(Shape.Svg("M-50,-30 C-20,-20 20,-20 50,-30 L50,-12 C20,-2 -20,-2 -50,-12Z"), Palette.Gold, 2);
        });
        c.Metal(Shape.Oval(0, -86, 21, 21), Palette.Gold, 2);
        c.Glow(Shape.Oval(0, -86, 13.5f, 13.5f), Palette.Blue, 6);
        c.Metal(Shape.Star(0, -206, 18, 9, 5, 3), Palette.Gold, 1.8f);
    }

    /// <summary>The baker's cake: one floor for everybody who comes. It stands on the open hand.</summary>
    public static void TowerCake(SKCanvas c)
    {
        c.Metal(Shape.Oval(0, -4, 84, 14), Palette.Gold, 2.4f);
        foreach (var (y, wide, high, icing) in new[] { (-8f, 62f, 46f, "#FF9AB4"), (-52f, 46f, 42f, "#FFF4E0"), (-92f, 30f, 36f, "#FF9AB4") })
        {
            using var floor = Shape.Svg(FormattableString.Invariant($"M{-wide},{y - high} L{wide},{y - high} L{wide},{y - 6} C{wide * .5f},{y + 6} {-wide * .5f},{y + 6} {-wide},{y - 6}Z"));
            c.Cloth(floor, Tone.Of("#F6C888"));
            using var cream = Shape.Svg(FormattableString.Invariant(
                $"M{-wide - 4},{y - high + 2} C{-wide * .5f},{y - high - 13} {wide * .5f},{y - high - 13} {wide + 4},{y - high + 2} C{wide + 5},{y - high + 20} {wide * .72f},{y - high + 24} {wide * .66f},{y - high + 14} C{wide * .5f},{y - high + 32} {wide * .3f},{y - high + 32} {wide * .26f},{y - high + 16} C{wide * .1f},{y - high + 28} {-wide * .14f},{y - high + 28} {-wide * .2f},{y - high + 16} C{-wide * .3f},{y - high + 34} {-wide * .54f},{y - high + 32} {-wide * .6f},{y - high + 14} C{-wide * .74f},{y - high + 24} {-wide - 6},{y - high + 20} {-wide - 4},{y - high + 2}Z"));
            c.Cloth(cream, Tone.Of(icing), 2);
            foreach (int side in new[] { -1, 1 }) Berry(c, side * (wide - 8), y - high - 4, .74f);
        }

        Berry(c, 0, -144, 1.3f);
        Magic.Heart(c, 0, -26, .62f, Palette.Red);
    }

    /// <summary>The student's pen: what it writes comes true, if the spelling is right.</summary>
    public static void PhoenixQuill(SKCanvas c)
    {
        var fire = Tone.Of("#FF9A2E");
        c.Halo(10, -130, 110, Palette.Yellow.Light, .4f);
        using var vane = Shape.Svg("M-3,-18 C-30,-34 -44,-60 -42,-84 L-32,-82 C-50,-112 -46,-150 -34,-168 L-26,-158 C-24,-196 8,-232 46,-250 C62,-214 58,-176 44,-152 L36,-156 C46,-120 38,-92 24,-72 L16,-78 C20,-50 12,-30 4,-18Z");
        c.Cloth(vane, fire, 2.4f, .9f);
        c.Inside(vane, () =>
        {
            using var heart = Shape.Svg("M0,-18 C-20,-70 -16,-150 40,-244 C40,-180 30,-90 6,-18Z");
            c.Flat(heart, Palette.Yellow.Light.Fade(.9f), 5);
            for (int i = 0; i < 8; i++) c.Fold(fire, 1.6f, 2 + (i * 3.4f), -50 - (i * 23), -20 + (i * 3), -64 - (i * 22), -38 + (i * 6), -88 - (i * 20));
        });
        using (var shaft = Ribbon.Of(0, 22, 4, 2, -60, 3.4f, 16, -160, 2.6f, 44, -246, 1)) c.Metal(shaft, Palette.Gold, 1.7f);
        using var nib = Shape.Svg("M-8,14 L8,14 C9,30 4,42 0,54 C-4,42 -9,30 -8,14Z");
        c.Metal(nib, Palette.Gold, 1.8f);
    }

    /// <summary>The busker's: half lute, half harp, and both halves in tune. Its belly is round (0, 0).</summary>
    public static void SunLyre(SKCanvas c)
    {
        c.Halo(0, -60, 150, Palette.Yellow.Light, .28f);
        foreach (int side in new[] { -1, 1 })
        {
            using var arm = Ribbon.Flow(side * 34, -30, 11, side * 66, -84, 11, side * 30, -132, 9, side * 46, -184, 9, side * 84, -196, 7, side * 80, -170, 2);
            c.Metal(arm, Palette.Gold, 2.4f);
        }

        c.Metal(Shape.Box(-48, -176, 96, 15, 7), Palette.Gold, 2.2f);
        using var belly = Shape.Svg("M0,-64 C42,-66 68,-20 60,26 C50,66 -50,66 -60,26 C-68,-20 -42,-66 0,-64Z");
        c.Cloth(belly, Tone.Of("#F27AC0"), 2.6f, .9f);
        c.Inside(belly, () => Studio.Catch(c, belly, Tone.Of("#FFC0E8").Light, 5));
        c.Metal(Shape.Star(0, -2, 32, 21, 10, 3), Palette.Gold, 2);
        c.Flat(Shape.Oval(0, -2, 14, 14), Tone.Of("#7A2A68").Base);
        c.Cloth(Shape.Box(-24, 34, 48, 9, 4), Palette.Gold, 1.7f);
        foreach (float x in new[] { -18f, -9f, 0f, 9f, 18f }) c.Line(FormattableString.Invariant($"M{x * 1.5f},-168 L{x},36"), SKColors.White.Fade(.95f), 1.7f);
    }

    /// <summary>The fortune teller's new pack, with the card that was missing in the middle.</summary>
    public static void FateCards(SKCanvas c)
    {
        c.Halo(0, -90, 140, Palette.Green.Light, .35f);
        foreach (var (turn, color, reach) in new[] { (-62f, "#B45CF5", 0f), (62f, "#5FCB3A", 0f), (-32f, "#FF5A5C", 7f), (32f, "#2FB0FF", 7f), (0f, "#0F8060", 22f) })
            c.At(0, 0, 1, () =>
            {
                var t = Tone.Of(color);
                c.Metal(Shape.Box(-33, -120 - reach, 66, 104, 8), Palette.Gold, 2.4f);
                c.Cloth(Shape.Box(-25, -112 - reach, 50, 88, 6), t, 1.8f);
                if (turn == 0) c.Glow(Shape.Balls(-9, -79 - reach, 10.5f, 9, -79 - reach, 10.5f, -9, -61 - reach, 10.5f, 9, -61 - reach, 10.5f), Palette.Yellow, 8);
                else c.Metal(Shape.Star(0, -70, 17, 8.5f, 5, 2), Palette.Gold, 1.6f);
            }, turn);
    }

    /// <summary>The moon reader's: two moons, of which one is a lamp.</summary>
    public static void MoonScepter(SKCanvas c)
    {
        using (var pole = Ribbon.Of(0, 66, 5, 0, -96, 6)) c.Cloth(pole, Tone.Of("#6A48D0"));
        foreach (float y in new[] { 20f, -30f, -92f }) c.Metal(Shape.Box(-10, y, 20, 10, 4), Palette.Gold, 1.7f);
        c.Metal(Shape.Star(0, 70, 13, 6.5f, 5, 2), Palette.Gold, 1.8f);
        c.Halo(0, -150, 130, Palette.Yellow.Light, .4f);
        using var moon = Shape.Svg("M0,-92 C-50,-94 -78,-140 -62,-184 C-56,-200 -46,-212 -34,-220 C-46,-180 -28,-140 0,-138 C28,-140 46,-180 34,-220 C46,-212 56,-200 62,-184 C78,-140 50,-94 0,-92Z");
        c.Metal(moon, Palette.Gold, 2.6f);
        using var star = Shape.Star(0, -180, 31, 15, 5, 5);
        c.Glow(star, Palette.Purple, 13);
        foreach (int side in new[] { -1, 1 })
        {
            c.Line(FormattableString.Invariant($"M{side * 58},-128 L{side * 60},-92"), Palette.Gold.Shade, 2.4f);
            c.Metal(Shape.Star(side * 60, -82, 12, 6, 5, 2), Palette.Gold, 1.7f);
        }
    }

    /// <summary>The candle spirit's: the flame for which the Great Lantern waits. It floats over the hand.</summary>
    public static void HeartFlame(SKCanvas c)
    {
        c.Halo(0, -70, 150, SKColor.Parse("#FFD070"), .38f);
        Magic.Flame(c, 0, -14, 1.7f, Tone.Of("#FF9A2E"));
        using var ring = Shape.Oval(0, -52, 66, 17);
        c.Inside(new SKRect(-90, -52, 90, 0), () =>
        {
            c.Rim(ring, Palette.Gold.Line, 13);
            c.Rim(ring, Palette.Gold.Base, 8.4f);
            c.Rim(ring, Palette.Gold.Light, 3);
        });
        foreach (float x in new[] { -66f, 66f, 0f }) c.Metal(Shape.Star(x, x == 0 ? -35 : -52, 14, 7, 5, 2), Palette.Gold, 1.8f);
    }

    public static void Berry(SKCanvas c, float x, float y, float size) => c.At(x, y, size, () =>
    {
        c.Cloth(Shape.Svg("M0,16 C-17,6 -15,-12 0,-11 C15,-12 17,6 0,16Z"), Palette.Red, 2, .9f);
        c.Cloth(Shape.Svg("M-11,-10 L-4,-13 L0,-21 L4,-13 L11,-10 L0,-5Z"), Palette.Green, 1.5f);
        c.Flat(Shape.Oval(-5, -3, 2.6f, 3), SKColors.White.Fade(.9f));
    });
}
