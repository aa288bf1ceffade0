using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>The pictures of the signature moves, each for one hero of six stars, round (0, 0) in a box of 100 x 100. They stand behind the fight for half a second.</summary>
internal static class Crests
{
    /// <summary>Leo: the lion of his father's banner, roaring.</summary>
    public static void Lion(SKCanvas c)
    {
        Tone mane = Palette.Gold with { Base = SKColor.Parse("#FF9A2E"), Shade = SKColor.Parse("#E8662A") }, face = Palette.Gold;
        c.Toy(Shape.Star(0, 2, 51, 39, 13, 5, -84), mane, 2, 9);
        c.Toy(Shape.Star(0, 4, 39, 31, 13, 4, -70), mane with { Base = SKColor.Parse("#FFB63A") }, 1.4f, 6);
        foreach (int side in new[] { -1, 1 }) c.Toy(Shape.Oval(side * 24, -18, 8, 8), face, 1.8f, 3);
        c.Toy(Shape.Svg("M0,-28 C18,-28 28,-16 27,0 C26,10 22,14 20,20 C16,32 8,36 0,36 C-8,36 -16,32 -20,20 C-22,14 -26,10 -27,0 C-28,-16 -18,-28 0,-28Z"), face, 2, 8);
        using var jaws = Shape.Svg("M-15,12 C-6,8 6,8 15,12 C16,26 8,33 0,33 C-8,33 -16,26 -15,12Z");
        c.Flat(jaws, SKColor.Parse("#7E0F3C"));
        c.Inside(jaws, () => c.Flat(Shape.Oval(0, 31, 9, 7), SKColor.Parse("#FF7A8E")));
        c.Flat(Shape.Round(1, (-13, 11), (-6, 10), (-9, 20)), SKColors.White);
        c.Flat(Shape.Round(1, (13, 11), (6, 10), (9, 20)), SKColors.White);
        c.Toy(Shape.Svg("M0,10 C-6,6 -8,2 -7,-1 C-3,-3 3,-3 7,-1 C8,2 6,6 0,10Z"), Tone.Of("#B8433A"), 1.4f, 2, .5f);
        c.Flat(Shape.Svg("M-20,-10 L-6,-4 C-8,2 -16,2 -20,-10Z M20,-10 L6,-4 C8,2 16,2 20,-10Z"), SKColors.White);
        c.Line("M-21,-13 L-6,-6 M21,-13 L6,-6", Palette.Gold.Line, 3.2f);
        c.Toy(Shape.Round(2, (-20, -30), (-25, -50), (-10, -39), (0, -54), (10, -39), (25, -50), (20, -30)), Palette.Yellow, 2, 4, .5f);
        foreach (float x in new[] { -11f, 0f, 11f }) c.Flat(Shape.Oval(x, -34, 2.4f, 2.4f), x == 0 ? Palette.Red.Base : Palette.Blue.Base);
    }

    /// <summary>Coral: a wave as high as a house, which wears her crown and breaks to the right.</summary>
    public static void Wave(SKCanvas c)
    {
        using var wave = Shape.Svg("M-56,46 C-50,14 -36,-34 4,-46 C34,-54 54,-34 50,-14 C46,-26 32,-30 22,-20 C12,-8 24,10 38,18 C48,26 56,36 56,46Z");
        c.Toy(wave, Palette.Blue, 2.2f, 12);
        c.Inside(wave, () =>
        {
            c.Line("M-40,48 C-34,16 -22,-18 6,-32 M-24,48 C-20,22 -10,-4 8,-18 M-6,48 C-4,32 2,18 12,8", Palette.Blue.Light, 4);
            c.Line("M14,48 C14,40 18,32 26,28", Palette.Blue.Light, 3);
        });
        c.Toy(Shape.Balls(-2, -45, 7, 10, -48, 8, 24, -47, 8, 37, -41, 8, 47, -31, 8, 51, -18, 7, 48, -8, 5), Palette.Snow, 1.8f, 4);
        c.Toy(Shape.Balls(-54, 44, 8, -40, 47, 8, -26, 45, 7, -12, 47, 8, 4, 45, 7, 20, 47, 8, 36, 45, 8, 52, 46, 8), Palette.Snow, 1.8f, 4);
        foreach (var (x, y, r) in new[] { (58f, -2f, 4f), (40f, -56f, 3.4f), (-14f, -54f, 3f) }) c.Toy(Shape.Oval(x, y, r, r), Palette.Blue, 1.4f, 0, .8f);
        c.Flat(Shape.Oval(-12, 12, 5, 7), Palette.Ink);
        c.Flat(Shape.Oval(6, 14, 4.4f, 6.6f), Palette.Ink);
        c.Flat(Shape.Oval(-13.6f, 9, 1.8f, 2.4f), SKColors.White);
        c.Flat(Shape.Oval(4.4f, 11, 1.6f, 2.2f), SKColors.White);
        c.Line("M-8,24 C-4,29 2,29 5,24", Palette.Ink, 2.6f);
    }

    /// <summary>Wick: the Great Lantern as it was before it was broken.</summary>
    public static void Lantern(SKCanvas c)
    {
        c.Halo(0, 6, 52, Palette.Yellow.Light, .9f);
        c.Rim(Shape.Oval(0, -44, 9, 8), Palette.Gold.Line, 6.4f);
        c.Rim(Shape.Oval(0, -44, 9, 8), Palette.Gold.Base, 3);
        using var glass = Shape.Svg("M-22,-22 C-34,-4 -32,20 -22,32 L22,32 C32,20 34,-4 22,-22Z");
        c.Toy(glass, Palette.Purple with { Base = SKColor.Parse("#FFE9B0"), Light = SKColors.White, Shade = SKColor.Parse("#FFC86A") }, 2, 6);
        c.Toy(Shape.Svg("M2,-20 C8,-8 19,0 16,15 C13,28 -13,28 -16,14 C-17,4 -8,2 -8,-6 C-3,-4 1,-10 2,-20Z"), Palette.Purple, 1.8f, 6);
        c.Flat(Shape.Svg("M1,-6 C4,2 12,7 10,15 C8,23 -8,23 -10,14 C-10,7 -1,3 1,-6Z"), Palette.Yellow.Light, 1.4f);
        foreach (float x in new[] { -4.4f, 4.4f }) c.Flat(Shape.Oval(x, 12, 1.9f, 2.8f), Palette.Ink);
        c.Line("M-3,17 C-1,19.4 1,19.4 3,17", Palette.Ink, 1.8f);
        c.Line("M-24,-14 C-32,2 -30,18 -22,30 M24,-14 C32,2 30,18 22,30 M0,-22 L0,-20", Palette.Gold.Line, 4.4f);
        c.Toy(Shape.Svg("M0,-40 C12,-36 26,-30 30,-20 L-30,-20 C-26,-30 -12,-36 0,-40Z"), Palette.Gold, 2, 5, .4f);
        c.Toy(Shape.Box(-28, 30, 56, 11, 5), Palette.Gold, 2, 4, .4f);
        c.Toy(Shape.Box(-18, 40, 36, 8, 4), Palette.Gold, 2, 3);
        c.Line("M-19,-10 C-25,2 -24,12 -20,20", SKColors.White.Fade(.9f), 3);
    }
}
