using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Figures.Heroes;

/// <summary>Things that are carried with care, and so make their bearer known from afar.</summary>
internal static class GearRackCare
{
    public static void Draw(SKCanvas c, Gear gear)
    {
        switch (gear)
        {
            case Gear.Cake: Cake(c); break;
            case Gear.Canopy: Canopy(c); break;
            case Gear.Orb: Orb(c); break;
        }
    }

    /// <summary>On a tray that stands on the open hand.</summary>
    private static void Cake(SKCanvas c)
    {
        c.Toy(Shape.Oval(0, -10, 42, 8), Palette.Steel, 2.8f, 3, .4f);
        c.Toy(Shape.Svg("M-27,-34 L27,-34 L27,-14 C14,-8 -14,-8 -27,-14Z"), Tone.Of("#F2C07E"), 2.8f, 6);
        c.Toy(Shape.Svg("M-30,-34 C-14,-46 14,-46 30,-34 C31,-24 24,-20 20,-26 C16,-16 8,-16 5,-25 C1,-14 -7,-14 -10,-25 C-14,-17 -21,-18 -22,-27 C-28,-22 -32,-26 -30,-34Z"), Tone.Of("#FFF4F0"), 2.6f, 5);
        foreach (float x in new[] { -16f, 0f, 16f })
        {
            float y = -48 + (MathF.Abs(x) * .2f);
            c.Toy(Shape.Svg(FormattableString.Invariant($"M{x},{y + 10} C{x - 11},{y + 3} {x - 9},{y - 8} {x},{y - 7} C{x + 9},{y - 8} {x + 11},{y + 3} {x},{y + 10}Z")), Palette.Red, 2.2f, 3, .5f);
        }
    }

    /// <summary>An open umbrella on the shoulder.</summary>
    private static void Canopy(SKCanvas c)
    {
        c.Line("M0,18 L0,-180", Palette.Wood.Line, 9);
        c.Line("M0,18 L0,-180", Palette.Wood.Base, 4.6f);
        c.At(0, -34, 1.12f, () => Dome(c));
    }

    private static void Dome(SKCanvas c)
    {
        c.Toy(Shape.Oval(0, -178, 5, 7), Palette.Gold, 2.2f);
        using var dome = Shape.Svg("M-86,-104 C-82,-152 -40,-174 0,-174 C40,-174 82,-152 86,-104 C72,-116 58,-116 46,-105 C32,-117 14,-117 0,-106 C-14,-117 -32,-117 -46,-105 C-58,-116 -72,-116 -86,-104Z");
        c.Toy(dome, Palette.Yellow, 3.2f, 12, .35f);
        c.Inside(dome, () =>
        {
            foreach (string panel in new[] { "M0,-176 C-34,-160 -46,-130 -47,-98 L1,-98Z", "M0,-176 C44,-168 82,-146 90,-98 L46,-98 C44,-130 30,-160 0,-176Z" }) c.Flat(Shape.Svg(panel), Tone.Of("#FFFDF2").Base.Fade(.8f));
            c.Line("M0,-174 C-34,-160 -46,-130 -46,-104 M0,-174 L0,-104 M0,-174 C34,-160 46,-130 46,-104", Palette.Yellow.Deep.Fade(.6f), 2.6f);
        });
    }

    /// <summary>A crystal ball that floats over the hand.</summary>
    private static void Orb(SKCanvas c)
    {
        c.Halo(0, -38, 46, Palette.Green.Light, .9f);
        c.Toy(Shape.Oval(0, -38, 25, 25), Tone.Of("#9AF0D0"), 3, 8, .7f);
        c.Toy(Hats.Clover(0, -37, 8), Palette.Green, 1.8f, 3, .3f);
        c.Toy(Shape.Svg("M-15,-14 C-8,-8 8,-8 15,-14 L11,-4 L-11,-4Z"), Palette.Gold, 2.4f, 3);
    }
}
