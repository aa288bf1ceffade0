using ContentBuilder.Art;
using ContentBuilder.Figures.Puppets;
using SkiaSharp;

namespace ContentBuilder.Figures.Heroes;

/// <summary>A bath on wheels for who has a fin instead of legs.</summary>
internal static class Bath
{
    private const float WheelY = -13;

    public static void Add(Puppet puppet)
    {
        puppet.Joint("tub", "lift", 0, 0);
        var fin = puppet.Joint("fin", "tub", -44, -56, sway: Sway.Ear with { Length = -60, Speed = 2.2f });
        puppet.Add("fin", fin.Name, Fin);
        foreach (var (name, x) in new[] { ("wheel", 36f), ("wheel2", -34f) })
        {
            puppet.Joint(name, "tub", x, WheelY);
            puppet.Add(name, name, c => Wheel(c, x));
        }

        puppet.Add("tub", "tub", Tub);
    }

    private static void Fin(SKCanvas c)
    {
        var scales = Tone.Of("#2FC8C0");
        c.Toy(Shape.Svg("M-36,-46 C-48,-58 -58,-70 -64,-82 C-84,-84 -98,-96 -100,-112 C-84,-108 -74,-106 -66,-100 C-64,-112 -56,-122 -44,-126 C-42,-112 -46,-98 -54,-88 C-48,-76 -40,-68 -26,-60Z"), scales, 3, 8, .2f);
        c.Line("M-62,-88 C-74,-92 -84,-100 -92,-108 M-58,-92 C-56,-102 -52,-112 -46,-118", scales.Deep.Fade(.55f), 2.6f);
    }

    private static void Wheel(SKCanvas c, float x)
    {
        c.Toy(Shape.Oval(x, WheelY, 14.5f, 14.5f), Palette.Wood, 3, 4);
        c.Line($"M{x - 10},{WheelY} L{x + 10},{WheelY} M{x},{WheelY - 10} L{x},{WheelY + 10}", Palette.Wood.Deep, 3.4f);
        c.Toy(Shape.Oval(x, WheelY, 5, 5), Palette.Gold, 2);
    }

    private static void Tub(SKCanvas c)
    {
        c.Toy(Shape.Svg("M-64,-56 C-62,-30 -50,-16 -30,-14 L32,-14 C52,-16 64,-30 66,-56Z"), Palette.Snow, 3.2f, 11, .25f);
        c.Line("M-58,-38 C-30,-30 32,-30 60,-38", Palette.Blue.Light, 5);
        c.Toy(Shape.Star(0, -34, 9, 5, 5, 3), Palette.Gold, 2);
        c.Toy(Shape.Balls(-48, -60, 11, -32, -64, 12, -14, -61, 10, 4, -63, 11, 22, -62, 11, 38, -65, 12, 52, -60, 10), Palette.Snow, 2.4f, 5);
        c.Toy(Shape.Box(-71, -61, 144, 13, 6.5f), Palette.Gold, 3, 4, .2f);
        c.Toy(Shape.Oval(56, -78, 7, 7), Palette.Blue, 1.8f, 0, .9f);
        c.Toy(Shape.Oval(64, -90, 4.4f, 4.4f), Palette.Blue, 1.6f, 0, .9f);
    }
}
