using ContentBuilder.Art;
using ContentBuilder.Atlases;
using ContentBuilder.Icons;
using ContentBuilder.Kit;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>What stands on a chapter's map: a lamp for each stage, dark until it is won, and the player's pin. Their pivot is the point on the road.</summary>
internal static class StageSigns
{
    public static IEnumerable<Sprite> All() =>
    [
        Lamp("map_seal_0", .8f, Palette.Navy, false), Lamp("map_seal_1", 1, Palette.Blue, false), Lamp("map_seal_2", 1, Palette.Red, false), Lamp("map_seal_3", 1.2f, Palette.Purple, false, "crown"),
        Lamp("map_clear_small", .8f, Palette.Wood, true), Lamp("map_clear_big", 1, Palette.Gold, true),
        new("map_pin", 128, 156, c => c.At(64, 64, 1, () => Pin(c))) { Pivot = new(.5f, 150 / 156f) },
        new("map_bubble", 96, 104, c => c.At(48, 44, 1, () => Bubble(c))) { Pivot = new(.5f, 98 / 104f) },
        new("map_sails", 232, 232, static c => c.At(116, 116, 1.5f, () => Sights.Sails(c))),
    ];

    private static Sprite Lamp(string name, float size, Tone metal, bool lit, string? crest = null)
    {
        float width = 128 * size, height = 130 * size;
        return new(name, width, height, c => c.At(width / 2, height - 14 * size, size, () => Lamp(c, metal, lit, crest))) { Pivot = new(.5f, 116 / 130f) };
    }

    private static void Lamp(SKCanvas c, Tone metal, bool lit, string? crest)
    {
        if (lit) c.Flat(Shape.Oval(0, 0, 46, 11), Palette.Yellow.Base.Fade(.7f), 5);
        else c.Ground(0, 0, 42, .4f);
        c.Toy(Shape.Limb(0, -34, 4.5f, 0, -6, 5.5f), metal, 3);
        c.Toy(Shape.Box(-14, -10, 28, 13, 6), metal, 3, 5);
        if (lit) c.Halo(0, -52, 64, SKColor.Parse("#FFE04A"), 1);
        using (var glass = Shape.Round(7, (-18, -70), (18, -70), (14, -34), (-14, -34)))
        {
            c.Toy(glass, (lit ? Palette.Yellow : Tone.Of("#8FA0DC")) with { Line = metal.Line }, 3.2f, 7, .5f);
            if (lit) c.At(0, -50, .42f, () => c.Toy(Shape.Svg(Marks.Flame), Tone.Of("#FF9A3A"), 3, 6));
            else c.Line("M-7,-50 q3.5,4 7,0 q3.5,4 7,0", metal.Line.Fade(.6f), 2.6f);
        }
        c.Toy(Shape.Box(-18, -37, 36, 8, 4), metal, 2.8f, 4);
        using (var roof = Shape.Svg("M0,-96 C6,-86 18,-80 27,-71 C17,-64 -17,-64 -27,-71 C-18,-80 -6,-86 0,-96Z")) c.Toy(roof, metal, 3.2f, 8, .4f);
        if (crest == null) c.Toy(Shape.Oval(0, -96, 5, 5), Palette.Gold, 2.6f, 0, .6f);
        else c.At(0, -98, .34f, () => IconBook.Paint(c, crest));
    }

    /// <summary>A window of 88 x 88 for the portrait, a plate for the stage below it.</summary>
    private static void Pin(SKCanvas c)
    {
        using (var tip = Shape.Round(6, (-22, 50), (22, 50), (0, 86))) c.Toy(tip, Palette.Gold, 3.4f, 6);
        Frames.Hero(c, new SKRect(-54, -54, 54, 54), Palette.Red, Palette.Gold, 24);
    }

    private static void Bubble(SKCanvas c)
    {
        using var bubble = Shape.Join(Shape.Box(-40, -38, 80, 76, 26), Shape.Round(3, (-13, 30), (13, 30), (0, 54)));
        c.Drop(bubble, 3, .3f);
        c.Toy(bubble, Palette.Snow with { Line = Palette.Ink }, 2.6f, 6);
    }
}
