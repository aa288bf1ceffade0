using ContentBuilder.Art;
using ContentBuilder.Figures.Puppets;

namespace ContentBuilder.Figures.Heroes;

/// <summary>The holder on which a candle goes about.</summary>
internal static class Dish
{
    public static void Add(Puppet puppet)
    {
        puppet.Joint("dish", "lift", 0, 0);
        puppet.Add("dish", "dish", static c =>
        {
            using var ring = Shape.Oval(76, -17, 14, 13);
            c.Rim(ring, Palette.Gold.Line, 13);
            c.Rim(ring, Palette.Gold.Base, 7);
            c.Rim(ring, Palette.Gold.Light, 2.4f);
            c.Toy(Shape.Svg("M-72,-16 C-66,4 -34,8 0,8 C34,8 66,4 72,-16Z"), Palette.Gold, 3.2f, 7, .3f);
            c.Toy(Shape.Oval(0, -16, 73, 11), Palette.Gold, 2.8f, 3, .3f);
            c.Toy(Shape.Oval(2, -14, 58, 7), Tone.Of("#E2C8FF"), 2, 2);
        });
    }
}
