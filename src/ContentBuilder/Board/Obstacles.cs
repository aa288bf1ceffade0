using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Board;

/// <summary>Things in the way, in the same 100 x 100 cell. Matt materials, so that sweets always win the eye.</summary>
internal static class Obstacles
{
    public static readonly Tone Mud = Tone.Of("#8A5CA8"), Bark = Tone.Of("#A0683C");
    private static readonly Tone Iron = Palette.Steel;

    /// <summary>health 3 is whole; every hit adds cracks and takes a chip out of the rim.</summary>
    public static void Stone(SKCanvas c, int health)
    {
        using var rock = health > 1
            ? Shape.Round(13, (-40, -28), (-18, -43), (22, -42), (42, -24), (44, 20), (28, 41), (-24, 42), (-44, 22))
            : Shape.Round(11, (-40, -24), (-20, -42), (4, -40), (12, -28), (26, -38), (42, -20), (36, 2), (44, 22), (26, 41), (-24, 42), (-43, 24), (-34, 4));
        c.Drop(rock, 6, .5f);
        c.Toy(rock, Palette.Stone, 3.6f, 15);
        c.Inside(rock, () =>
        {
            using (var facet = Shape.Round(8, (-36, -26), (-14, -36), (18, -34), (8, -8), (-24, -4))) c.Flat(facet, Palette.Stone.Light.Fade(.8f), 1);
            foreach (var (x, y, r) in new[] { (24f, 6f, 4f), (30f, 18f, 2.6f), (-28f, 24f, 3.4f), (-14f, 30f, 2.2f) }) c.Flat(Shape.Oval(x, y, r, r * .8f), Palette.Stone.Deep.Fade(.5f));
            if (health < 3) Crack(c, "M-6,-46 L2,-24 L-10,-8 L6,8 L-2,22 M2,-24 L18,-14", Palette.Stone);
            if (health < 2) Crack(c, "M6,8 L24,16 L44,10 M-10,-8 L-30,0 L-46,-4 M-2,22 L10,34 L6,48 M-30,0 L-34,14", Palette.Stone);
        });
        using var moss = Shape.Balls(-30, 34, 9, -18, 38, 9, -6, 40, 7);
        if (health > 2) c.Toy(moss, Palette.Green, 2.4f);
    }

    private static void Crack(SKCanvas c, string line, Tone t)
    {
        c.At(1.6f, 1.8f, 1, () => c.Line(line, t.Light, 4));
        c.Line(line, t.Line, 4.4f);
    }

    /// <summary>
    /// Crate with one layer for each hit it still takes: broken planks, planks, a cross beam, corners, iron bands.
    /// A coloured one opens only for its colour and carries that colour's mark.
    /// </summary>
    public static void Crate(SKCanvas c, int health, Element? element = null)
    {
        var wood = element is { } color ? Palette.Of(color) : Palette.Wood;
        var beam = element == null ? Tone.Of("#E3A35E") with { Line = wood.Line } : wood with { Base = Ink.Mix(wood.Base, wood.Light, .5f) };
        using var box = health > 1 ? Shape.Box(-42, -42, 84, 84, 13) : Shape.Round(8, (-42, -42), (12, -42), (18, -30), (26, -42), (42, -42), (42, 10), (33, 18), (42, 26), (42, 42), (-42, 42));
        c.Drop(box, 6, .5f);
        c.Toy(box, wood, 3.6f, 10);
        c.Inside(box, () =>
        {
            foreach (float y in new[] { -15f, 13f }) c.Line($"M-40,{y} L40,{y}", wood.Deep, 3.4f);
            c.Line("M-30,-30 L-8,-30 M4,-26 L26,-26 M-24,0 L10,0 M-10,28 L24,28 M-30,24 L-20,24", wood.Shade.Fade(.7f), 2.6f);
            if (health < 2) Crack(c, "M18,-34 L8,-16 L18,-4 L4,12 M36,18 L20,22 L12,36 M-42,-8 L-26,-2 L-22,12", wood);
        });
        if (health > 2) c.At(0, 0, 1, () => c.Toy(Shape.Box(-9, -50, 18, 100, 5), beam, 2.8f, 5), 45);
        if (health > 4) foreach (float y in new[] { -25f, 25f }) Band(c, y);
        if (health > 3) foreach (float turn in new[] { 0f, 90f, 180f, 270f }) Corner(c, turn);
        if (element is not { } own) return;
        c.Toy(Shape.Oval(0, 0, 23, 23), wood with { Light = wood.Shade, Base = wood.Deep, Shade = wood.Deep }, 3, 6);
        using var mark = Blocks.Mark(own);
        c.At(0, 0, .84f, () => Blocks.MarkOn(c, mark, wood));
    }

    private static void Band(SKCanvas c, float y)
    {
        c.Toy(Shape.Box(-44, y - 7, 88, 14, 5), Iron, 2.8f, 4);
        foreach (float x in new[] { -16f, 16f }) c.Flat(Shape.Oval(x, y, 2.8f, 2.8f), Iron.Line);
    }

    private static void Corner(SKCanvas c, float turn) => c.At(0, 0, 1, () => c.At(-31, -31, 1, () =>
    {
        c.Toy(Shape.Round(5, (-14, -14), (15, -14), (12, -2), (-2, 12), (-14, 15)), Palette.Gold, 2.8f, 4);
        c.Flat(Shape.Oval(-4, -4, 3.2f, 3.2f), Palette.Gold.Line);
    }), turn);

    public static void Log(SKCanvas c, int health)
    {
        using var log = Shape.Box(-46, -29, 92, 60, 27);
        c.Drop(log, 6, .5f);
        c.Toy(log, Bark, 3.6f, 13);
        c.Line("M-18,-17 L8,-17 M18,-14 L30,-14 M-10,-2 L22,-2 M-16,14 L6,14 M16,13 L32,13", Bark.Deep, 3.6f);
        if (health < 2) c.Inside(log, () => Crack(c, "M12,-32 L4,-14 L16,-4 L6,10 L18,34 M16,-4 L36,2", Bark));
        using var end = Shape.Oval(-29, 1, 18, 27);
        c.Toy(end, Tone.Of("#F4CC8C") with { Line = Bark.Line }, 3, 7);
        c.Rim(Shape.Oval(-29, 1, 11, 18), Palette.Wood.Base, 3);
        c.Rim(Shape.Oval(-29, 1, 4.5f, 8.5f), Palette.Wood.Base, 3);
        if (health < 2) return;
        using var leaf = Shape.Svg("M14,-27 C12,-44 26,-52 42,-48 C42,-34 32,-24 14,-27Z");
        c.Toy(leaf, Palette.Green, 2.8f);
        c.Line("M17,-29 L33,-42", Palette.Green.Deep, 2.4f);
    }

    /// <summary>Purple slime that swallows cells. It fills the cell, so that neighbours flow together.</summary>
    public static void Swamp(SKCanvas c, int health)
    {
        using var pool = Shape.Svg("M-47,-30 C-48,-46 -30,-48 -14,-45 C-2,-50 12,-44 24,-47 C42,-50 49,-38 46,-22 C50,-8 45,6 47,20 C50,40 40,48 22,46 C8,50 -8,44 -22,47 C-42,50 -49,40 -46,22 C-50,8 -44,-12 -47,-30Z");
        Slime(c, pool);
        c.Inside(pool, () =>
        {
            c.Line("M-38,-22 C-20,-32 -8,-16 8,-26 C20,-32 30,-24 40,-28 M-40,18 C-26,8 -10,24 6,14 C20,6 30,18 42,10", Mud.Light.Fade(.45f), 5);
            if (health > 1) c.Line("M-36,-2 C-20,-12 0,6 16,-6 C26,-12 34,-4 40,-8 M-34,36 C-16,28 8,40 34,30", Mud.Deep.Fade(.6f), 5);
        });
        var bubbles = new[] { (-12f, -9f, 12f), (12f, 9f, 13f), (-14f, 15f, 7f), (14f, -16f, 7f) };
        foreach (var (x, y, r) in health > 1 ? bubbles : bubbles[..2])
        {
            c.Toy(Shape.Oval(x, y, r, r), Mud with { Base = Mud.Light }, 2.8f, 0, .7f);
            c.Flat(Shape.Oval(x - r * .3f, y - r * .35f, r * .22f, r * .28f), SKColors.White);
        }
    }

    /// <summary>Slime that runs across the gap between two cells, with its own banks. Its two ends melt into the pools.</summary>
    public static void SwampJoint(SKCanvas c, bool upright)
    {
        using var stream = Shape.Svg("M-60,-47 L-22,-47 C-10,-47 -8,-43 0,-43 C8,-43 10,-47 22,-47 L60,-47 L60,47 L22,47 C10,47 8,43 0,43 C-8,43 -10,47 -22,47 L-60,47Z");
        if (upright) stream.Transform(SKMatrix.CreateRotationDegrees(90));
        var end = upright ? new SKPoint(0, 27) : new SKPoint(27, 0);
        SKColor[] strengths = [SKColors.Transparent, SKColors.White, SKColors.White, SKColors.Transparent];
        using var melt = new SKPaint { BlendMode = SKBlendMode.DstIn };
        melt.Shader = SKShader.CreateLinearGradient(new(-end.X, -end.Y), end, strengths, [0, .22f, .78f, 1], SKShaderTileMode.Clamp);
        c.SaveLayer();
        Slime(c, stream);
        c.DrawPaint(melt);
        c.Restore();
    }

    /// <summary>Covers the banks that would be left where four cells meet.</summary>
    public static void SwampMiddle(SKCanvas c) => c.Flat(Shape.Box(-29, -29, 58, 58, 12), Mud.Base, 3);

    /// <summary>Even in the middle, so that pieces can be laid together without a seam.</summary>
    private static void Slime(SKCanvas c, SKPath shape)
    {
        c.Rim(shape, Mud.Line, 6.8f);
        c.Flat(shape, Mud.Base);
        c.Inside(shape, () =>
        {
            Brush.Edge(c, shape, Mud.Deep, -2, -4, 2.5f);
            Brush.Edge(c, shape, Mud.Light, 2, 4, 2);
        });
    }

    /// <summary>Lies over a block: threads run along its edges, so that the colour's mark stays free.</summary>
    public static void Web(SKCanvas c, int health)
    {
        const string Rays = "M-46,-46 L-23,-23 M0,-48 L0,-31 M46,-46 L23,-23 M48,0 L31,0 M46,46 L23,23 M0,48 L0,31 M-46,46 L-23,23 M-48,0 L-31,0";
        const string Inner = "M-23,-23 Q-9,-24 0,-31 Q9,-24 23,-23 Q24,-9 31,0 Q24,9 23,23 Q9,24 0,31 Q-9,24 -23,23 Q-24,9 -31,0 Q-24,-9 -23,-23Z";
        const string Outer = "M-35,-35 Q-12,-32 0,-42 Q12,-32 35,-35 Q32,-12 42,0 Q32,12 35,35 Q12,32 0,42 Q-12,32 -35,35 Q-32,12 -42,0 Q-32,-12 -35,-35Z";
        string threads = health > 1 ? Rays + Inner + Outer : Rays + Outer;
        c.At(0, 2, 1, () => c.Line(threads, Palette.Ink.Fade(.55f), 4.4f));
        c.Line(threads, SKColors.White, 2.8f);
        if (health > 1) c.At(33, 33, .84f, () => Spider(c));
    }

    private static void Spider(SKCanvas c)
    {
        c.Line("M-10,-4 L-20,-10 M-11,2 L-21,4 M10,-4 L20,-10 M11,2 L21,4 M-8,8 L-15,15 M8,8 L15,15", Palette.Ink, 3.4f);
        c.Toy(Shape.Oval(0, 0, 12.5f, 11.5f), Palette.Navy, 2.4f, 0, .4f);
        foreach (float x in new[] { -4f, 4.6f })
        {
            c.Flat(Shape.Oval(x, -1, 3.7f, 4.5f), SKColors.White);
            c.Flat(Shape.Oval(x + .4f, 0, 1.9f, 2.5f), Palette.Ink);
        }
    }

    /// <summary>Runs round a block and holds it; the lock hangs at the lower corner, so that the colour's mark stays free.</summary>
    public static void Chain(SKCanvas c, int health, bool eternal = false)
    {
        var t = eternal ? Palette.Gold : Iron;
        foreach (float turn in new[] { 270f, 90f, 0f, 180f })
            // Half the chain has fallen off after the first hit.
            if (health > 1 || turn is 0 or 270) c.At(0, 0, 1, () => c.At(0, 36, .93f, () => Links(c, t)), turn);
        c.At(health > 1 ? 0 : 6, 36, .66f, () => Icons.SocialIcons.Lock(c, eternal ? Palette.Purple : Palette.Gold));
    }

    private static void Links(SKCanvas c, Tone t)
    {
        foreach (int i in new[] { -1, 1, -2, 0, 2 })
        {
            bool flat = i % 2 != 0;
            using var link = flat ? Shape.Box(i * 18.5f - 10, -2.5f, 20, 5, 2.5f) : Shape.Box(i * 18.5f - 11, -6.5f, 22, 13, 6.5f);
            c.Rim(link, t.Line, flat ? 8.4f : 10);
            c.Rim(link, flat ? t.Shade : t.Base, flat ? 4 : 5.2f);
            if (!flat) c.Line($"M{i * 18.5f - 6},-7.4 L{i * 18.5f + 4},-7.4", SKColors.White, 2);
        }
    }
}
