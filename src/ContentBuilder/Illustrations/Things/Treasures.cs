using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>
/// The weapons of awakened heroes, upright with the grip at (0, 0). The large pictures and the battle's figures show the same ones, so those
/// with a pole are told how far it reaches below the hand and up to its head.
/// </summary>
internal static class Treasures
{
    private static readonly Tone Ivory = Tone.Of("#FFF2DC");

    /// <summary>The witch's: a small world in the arms of a moon.</summary>
    public static Action<SKCanvas> SkyStaff(float low, float high) => c =>
    {
        Pole(c, low, high, Tone.Of("#5A48C0"));
        c.At(0, -high, 1, () =>
        {
            c.Halo(0, -66, 112, Palette.Blue.Light, .42f);
            using var arms = Shape.Svg("M0,10 C-46,4 -70,-34 -62,-78 C-57,-100 -44,-116 -26,-126 C-40,-98 -42,-66 -25,-46 C-12,-33 12,-33 25,-46 C42,-66 40,-98 26,-126 C44,-116 57,-100 62,-78 C70,-34 46,4 0,10Z");
            c.Metal(arms, Palette.Gold, 2.4f);
            c.Glow(Shape.Oval(0, -82, 25, 25), Palette.Blue, 13);
            c.At(0, -82, 1, () => Hoop(c, 43, 12, 4.4f), -20);
            c.Metal(Shape.Star(0, -136, 22, 11, 5, 3), Palette.Gold, 2);
        });
    };

    /// <summary>The smith's: he forged it in a thunderstorm, and the storm stayed in it.</summary>
    public static void ThunderHammer(SKCanvas c)
    {
        using (var shaft = Ribbon.Of(0, 104, 8, 0, -130, 9)) c.Cloth(shaft, Tone.Of("#8A3A3E"));
        for (int i = 0; i < 6; i++) c.Line(FormattableString.Invariant($"M-8,{36 - (i * 11)} L8,{29 - (i * 11)}"), Palette.Gold.Base, 3);
        c.Metal(Shape.Star(0, 108, 16, 10, 8, 2), Palette.Gold);
        c.Halo(0, -160, 140, Palette.Blue.Light, .3f);
        using (var spike = Shape.Svg("M-24,-196 L0,-246 L24,-196Z")) c.Metal(spike, Palette.Gold, 2.4f);
        using var head = Shape.Svg("M-104,-212 C-112,-180 -112,-140 -104,-108 C-84,-96 -66,-116 -42,-118 L42,-118 C66,-116 84,-96 104,-108 C112,-140 112,-180 104,-212 C84,-224 66,-204 42,-202 L-42,-202 C-66,-204 -84,-224 -104,-212Z");
        c.Metal(head, Palette.Gold, 3);
        foreach (float x in new[] { -72f, 56f }) c.Metal(Shape.Box(x, -206, 16, 94, 5), Palette.Steel, 2);
        using var plate = Shape.Regular(0, -160, 40, 8, 6, 22);
        c.Metal(plate, Palette.Steel, 2.2f);
        using var bolt = Shape.Svg("M8,-190 L-19,-156 L-2,-156 L-10,-130 L19,-165 L3,-165Z");
        c.Glow(bolt, Palette.Blue, 8);
    }

    /// <summary>The thief's: a piece of the moon, with an edge.</summary>
    public static void MoonSickle(SKCanvas c)
    {
        using (var grip = Ribbon.Of(0, 30, 6, 0, -20, 6)) c.Cloth(grip, Tone.Of("#F0509A"));
        c.Metal(Shape.Star(0, 36, 12, 6, 5, 2), Palette.Gold, 1.8f);
        c.Halo(4, -110, 100, Palette.Purple.Light, .35f);
        using var blade = Shape.Svg("M-17,-26 C-60,-76 -44,-164 58,-204 C24,-166 10,-128 22,-92 C30,-68 26,-42 15,-26Z");
        c.Metal(blade, Tone.Of("#D8C8FF"), 2.6f);
        c.Inside(blade, () =>
        {
            using var edge = Shape.Svg("M-17,-26 C-60,-76 -44,-164 58,-204 C0,-166 -32,-100 -2,-26Z");
            c.Flat(edge, SKColors.White.Fade(.75f), 1);
        });
        foreach (var (x, y, r) in new[] { (6f, -62f, 8f), (-4f, -96f, 6f), (6f, -130f, 5f) }) c.Flat(Shape.Star(x, y, r, r * .5f, 5, 1), SKColor.Parse("#8A4AE0"));
        using var guard = Shape.Svg("M-40,-46 C-32,-18 32,-18 40,-46 C46,-12 20,-4 0,-4 C-20,-4 -46,-12 -40,-46Z");
        c.Metal(guard, Palette.Gold, 2);
    }

    /// <summary>The guard's: a lance with wings, which finds its way back.</summary>
    public static Action<SKCanvas> WingedLance(float low, float high) => c =>
    {
        Pole(c, low, high, Ivory);
        c.At(0, -high, 1, () =>
        {
            foreach (int side in new[] { -1, 1 })
                foreach (var (turn, reach) in new[] { (22f, 42f), (-4f, 56f), (-30f, 66f) })
                    c.At(0, 2, 1, () =>
                    {
                        using var feather = Ribbon.Flow(0, 0, 5, reach * .5f, -6, 9, reach, 4, 0);
                        c.Cloth(feather, Palette.Gold, 2);
                    }, side * turn, side < 0);
            using var blade = Shape.Svg("M-10,0 C-44,-36 -36,-92 0,-162 C36,-92 44,-36 10,0Z");
            c.Metal(blade, Palette.Steel, 2.6f);
            c.Inside(blade, () => c.Flat(Shape.Box(0, -170, 50, 180, 0), Palette.Steel.Shade.Fade(.55f)));
            using var heart = Shape.Round(3, (0, -22), (13, -54), (0, -118), (-13, -54));
            c.Glow(heart, Palette.Blue, 9);
            c.Metal(Shape.Oval(0, 0, 15, 11), Palette.Gold, 2);
        });
    };

    /// <summary>The archer's: it grew like this. The arrow flies to the right.</summary>
    public static void LeafBow(SKCanvas c)
    {
        foreach (int side in new[] { -1, 1 })
        {
            foreach (var (x, y, turn, size) in new[] { (-26f, -160f, -60f, 1.5f), (10f, -136f, 30f, 1.3f), (32f, -84f, 64f, 1.1f) })
                c.At(x, y * side, size, () => c.Cloth(Shape.Svg("M0,3 C-12,-5 -12,-24 0,-36 C12,-24 12,-5 0,3Z"), Palette.Green, 1.7f), side < 0 ? 180 - turn : turn);
        }

        using var wood = Ribbon.Flow(-44, -178, 2, -30, -158, 6, 14, -104, 9, 10, -34, 11, 10, 34, 11, 14, 104, 9, -30, 158, 6, -44, 178, 2);
        c.Metal(wood, Palette.Gold, 2.4f);
        foreach (float y in new[] { -58f, 48f }) c.Metal(Shape.Box(-2, y, 26, 11, 4), Palette.Green, 1.6f);
        c.Metal(Shape.Oval(11, 0, 12, 16), Palette.Gold, 2);
        c.Glow(Shape.Oval(11, 0, 6.5f, 9), Palette.Green, 5);
    }

    /// <summary>The harbour boy's: whoever steals from the sea gets it with the wave.</summary>
    public static void WaveSabre(SKCanvas c)
    {
        using (var grip = Ribbon.Of(0, 24, 6, 0, -22, 6)) c.Cloth(grip, Palette.Red);
        c.Halo(10, -110, 100, Palette.Blue.Light, .35f);
        using var blade = Shape.Svg("M-17,-26 C-36,-90 -26,-150 24,-194 C44,-212 80,-208 78,-180 C76,-162 52,-160 50,-176 C42,-130 44,-74 17,-26Z");
        Studio.Outline(c, blade, Palette.Blue, 2.6f);
        c.Fade(blade, SKColor.Parse("#E4FCFF"), SKColor.Parse("#7FDCFF"), SKColor.Parse("#2F9AF4"));
        c.Inside(blade, () =>
        {
            Studio.Shade(c, blade, Palette.Blue.Shade.Fade(.8f), 12, .2f);
            Studio.Catch(c, blade, SKColors.White, 5);
            using var stream = Ribbon.Flow(2, -26, 2, -6, -90, 5, 8, -150, 5, 44, -192, 2);
            c.Flat(stream, SKColors.White.Fade(.9f));
        });
        foreach (var (x, y, r) in new[] { (30f, -202f, 13f), (52f, -206f, 14f), (72f, -194f, 11f), (10f, -184f, 9f) }) c.Cloth(Shape.Oval(x, y, r, r), Palette.Snow with { Line = Palette.Blue.Deep }, 1.8f);
        using var basket = Ribbon.Flow(-28, -28, 6, 16, -32, 8, 34, -4, 8, 20, 26, 6, 0, 30, 5);
        c.Metal(basket, Palette.Gold, 2.2f);
    }

    /// <summary>The captain's: the fire carries it for her.</summary>
    public static void TwinAxe(SKCanvas c)
    {
        foreach (var (x, size, lean) in new[] { (-22f, .8f, -22f), (22f, .8f, 22f), (0f, 1.15f, 0f) }) Magic.Flame(c, x, -176, size, Tone.Of("#FF8A2E"), lean);
        using (var shaft = Ribbon.Of(0, 120, 7, 0, -176, 7)) c.Cloth(shaft, Palette.Red);
        c.Metal(Shape.Oval(0, 122, 11, 10), Palette.Gold, 2);
        for (int i = 0; i < 5; i++) c.Line(FormattableString.Invariant($"M-7,{34 - (i * 11)} L7,{28 - (i * 11)}"), Palette.Gold.Base, 3);
        foreach (int side in new[] { -1, 1 })
        {
            using var blade = Shape.Svg(FormattableString.Invariant($"M{side * 6},-172 C{side * 36},-178 {side * 60},-204 {side * 78},-222 C{side * 104},-176 {side * 104},-116 {side * 76},-70 C{side * 60},-88 {side * 36},-112 {side * 6},-118Z"));
            c.Metal(blade, Palette.Gold, 2.6f);
            c.Inside(blade, () => c.Flat(Shape.Svg(FormattableString.Invariant($"M{side * 74},-230 C{side * 90},-176 {side * 90},-116 {side * 72},-62 L{side * 120},-62 L{side * 120},-230Z")), SKColors.White.Fade(.8f)));
        }

        c.Metal(Shape.Oval(0, -146, 26, 30), Palette.Red, 2.2f);
        Magic.Flame(c, 0, -126, .5f, Tone.Of("#FFB02E"));
    }

    /// <summary>The wind-up knight's: it hums.</summary>
    public static void StormMace(SKCanvas c)
    {
        using (var shaft = Ribbon.Of(0, 48, 7.5f, 0, -84, 7.5f)) c.Metal(shaft, Palette.Steel, 2);
        c.Metal(Shape.Star(0, 52, 14, 10, 8, 2), Palette.Gold, 2);
        c.Halo(0, -132, 130, Palette.Blue.Light, .38f);
        c.Metal(Shape.Star(0, -132, 72, 40, 8, 4), Palette.Gold, 2.8f);
        c.Metal(Shape.Oval(0, -132, 41, 41), Palette.Steel, 2.2f);
        c.Glow(Shape.Oval(0, -132, 28, 28), Palette.Blue, 12);
        using var bolt = Shape.Svg("M6,-156 L-14,-129 L-1,-129 L-7,-108 L15,-136 L2,-136Z");
        c.Flat(bolt, SKColors.White);
        c.Metal(Shape.Box(-14, -88, 28, 12, 5), Palette.Gold, 1.8f);
    }

    /// <summary>The duellist's: it still keeps the rain off.</summary>
    public static void RoseRapier(SKCanvas c)
    {
        using (var hook = Ribbon.Flow(0, -6, 6, 0, 28, 6, 5, 50, 6, 28, 52, 6, 32, 32, 4)) c.Metal(hook, Palette.Gold);
        using (var tip = Ribbon.Of(0, -188, 5, 0, -268, 1.6f)) c.Metal(tip, Palette.Steel);
        c.Metal(Shape.Star(0, -192, 15, 8, 6, 2), Palette.Gold, 1.8f);
        using var folded = Shape.Svg("M-8,-24 C-40,-44 -42,-86 -30,-114 C-22,-148 -12,-172 -5,-198 L5,-198 C12,-172 22,-148 30,-114 C42,-86 40,-44 8,-24 L0,-36Z");
        c.Cloth(folded, Tone.Of("#FFF6FF"), 2.6f);
        c.Inside(folded, () =>
        {
            foreach (string panel in new[] { "M-14,-20 C-26,-60 -20,-130 -3,-200 L0,-200 C-8,-130 -8,-70 -4,-20Z", "M18,-20 C30,-60 22,-130 3,-200 L8,-200 C30,-140 44,-80 34,-20Z" }) c.Flat(Shape.Svg(panel), SKColor.Parse("#B080F0"));
        });
        using var frill = Ribbon.Flow(-42, -84, 8, -20, -70, 9, 0, -68, 9, 20, -70, 9, 42, -84, 8);
        c.Cloth(frill, Palette.Gold, 2);
        foreach (var (x, y, r) in new[] { (-20f, -34f, 15f), (20f, -34f, 15f), (0f, -24f, 18f) }) c.Flower(x, y, r, Tone.Of("#FF6FA8"));
    }

    /// <summary>The mermaid's: the tide follows its pearl.</summary>
    public static Action<SKCanvas> TideTrident(float low, float high) => c =>
    {
        Pole(c, low, high, Palette.Gold);
        c.At(0, -high, 1, () =>
        {
            c.Halo(0, -60, 110, Palette.Blue.Light, .38f);
            using var fork = Shape.Svg("M-8,4 C-14,-16 -44,-18 -54,-42 C-62,-66 -54,-92 -66,-116 C-42,-110 -32,-90 -34,-66 C-34,-50 -26,-42 -12,-40 L-11,-112 L-20,-112 L0,-164 L20,-112 L11,-112 L12,-40 C26,-42 34,-50 34,-66 C32,-90 42,-110 66,-116 C54,-92 62,-66 54,-42 C44,-18 14,-16 8,4Z");
            c.Metal(fork, Palette.Gold, 2.6f);
            foreach (int side in new[] { -1, 1 })
            {
                using var branch = Ribbon.Flow(0, 10, 5, side * 24, 12, 6, side * 40, 0, 5, side * 50, 16, 0);
                c.Cloth(branch, Tone.Of("#FF7A8E"), 1.8f);
            }

            c.Toy(Shape.Oval(0, -28, 19, 19), Palette.Snow, 2.4f, 7, .7f);
        });
    };

    /// <summary>The farm girl's: first prize, three years running.</summary>
    public static Action<SKCanvas> HarvestFork(float low, float high) => c =>
    {
        Pole(c, low, high, Tone.Of("#C8803E"));
        c.At(0, -high, 1, () =>
        {
            foreach (var (x, tall) in new[] { (-56f, 96f), (56f, 96f), (-29f, 124f), (29f, 124f) })
            {
                using var tine = Ribbon.Flow(0, 6, 8, x * .9f, -2, 9, x, -34, 8.6f, x * .95f, -tall * .8f, 7, x * 1.05f, -tall, 0);
                c.Metal(tine, Palette.Gold, 2.2f);
            }

            using (var middle = Ribbon.Flow(0, 8, 9, 0, -40, 9, 0, -110, 8, 0, -152, 0)) c.Metal(middle, Palette.Gold, 2.2f);
            using var ribbon = Ribbon.Flow(0, 14, 6, 28, 28, 9, 44, 54, 9, 70, 62, 0);
            c.Cloth(ribbon, Palette.Red, 1.8f);
            c.Flower(0, 6, 27, Tone.Of("#FFC22E"));
            c.Cloth(Shape.Oval(0, 6, 11, 11), Tone.Of("#8A5236"), 1.6f);
        });
    };

    private static void Pole(SKCanvas c, float low, float high, Tone t)
    {
        using (var pole = Ribbon.Of(0, low, 5, 0, 0, 6.4f, 0, -high, 6.4f)) c.Cloth(pole, t);
        c.Metal(Shape.Oval(0, low, 8.6f, 8.6f), Palette.Gold, 1.8f);
        foreach (float y in new[] { 26f, -34f, 14 - high }) c.Metal(Shape.Box(-10, y, 20, 11, 4), Palette.Gold, 1.7f);
    }

    /// <summary>A ring seen from the side.</summary>
    private static void Hoop(SKCanvas c, float wide, float high, float line)
    {
        using var ring = Shape.Oval(0, 0, wide, high);
        c.Rim(ring, Palette.Gold.Line, line * 2);
        c.Rim(ring, Palette.Gold.Light, line);
    }
}
