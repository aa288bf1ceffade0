using ContentBuilder.Art;
using ContentBuilder.Figures.Puppets;
using ContentBuilder.Kit;
using SkiaSharp;

namespace ContentBuilder.Figures.Monsters;

/// <summary>What a status effect turns a fighter into: a monkey, a cocoon, a fort of pillows. The names are those that the battle asks for.</summary>
internal static class Guises
{
    public static readonly Monster[] All =
    [
        new(1, "polymorph_monkey", Role.Attacker, "#B8743E", "#FFD9AE", "#6A3A1E", "walk", Monkey) { Jaw = Jaw.Grin, Size = (120, 136), Pace = 1.2f },
        new(2, "curse_doll", Role.Defender, "#EADCFA", "#B46AF0", "#7A3AB8", "hop", Cocoon) { Gaze = Gaze.Sleepy, Jaw = Jaw.Wave, Size = (104, 146), Pace = .8f },
        new(3, "dream_doll", Role.Defender, "#FFF3D6", "#FF9AC0", "#3F7BF0", "hop", PillowFort) { Gaze = Gaze.Sleepy, Jaw = Jaw.Small, Size = (134, 140), Pace = .8f },
    ];

    public static IEnumerable<Figure> Figures => All.Select(static guise =>
    {
        string id = $"c{guise.Number:000}_{guise.Name}";
        return new Figure($"Creature/polymorph/{id}/sd/normal/{id}_sd_normal_SkeletonData", guise.ToString(), guise.ToPuppet);
    });

    private static void Monkey(Critter m)
    {
        m.Dangle("tail", "body", new(-20, -20), new(-70, -60), c =>
        {
            const string Curl = "M-18,-20 C-56,-8 -82,-30 -76,-56 C-72,-72 -54,-66 -60,-52";
            c.Line(Curl, m.Skin.Line, 14);
            c.Line(Curl, m.Skin.Base, 8);
        }, new Sway(1.9f, .28f, -70));
        m.Feet(m.Accent, 14, .85f);
        m.Arm("arm", 24, -44, 22, 7, m.Skin, 64);
        m.Add("banana", "arm", c => c.At(24, -16, 1, () => c.Toy(Shape.Svg("M-10,-6 C4,4 20,2 34,-10 C34,14 6,24 -12,4Z"), Palette.Yellow, 2.6f, 5, .3f)));
        m.Add("trunk", "body", c =>
        {
            c.Toy(Shape.Oval(1, -34, 29, 27), m.Skin, 3.2f, 10);
            c.Toy(Shape.Oval(4, -28, 17, 16), m.Accent, 0, 5);
        });
        m.Arm("arm2", -24, -44, 22, 7, m.Skin, -30);
        m.Add("skull", "head", c =>
        {
            foreach (float x in new[] { -47f, 53f })
            {
                c.Toy(Shape.Oval(x, -86, 15, 16), m.Skin, 3, 5);
                c.Toy(Shape.Oval(x, -86, 9, 10), m.Accent, 0, 3);
            }

            c.Toy(Shape.Join(Shape.Oval(3, -86, 48, 43), Shape.Svg("M-10,-124 C-10,-138 2,-144 10,-144 C7,-140 8,-136 10,-134 C14,-138 20,-138 24,-136 C18,-132 18,-128 18,-122Z")), m.Skin, 3.4f, 13);
            c.Toy(Shape.Join(Shape.Balls(-12, -90, 23, 22, -90, 23), Shape.Oval(5, -69, 38, 22)), m.Accent, 2, 6);
        });
        m.Face(4, -86, .9f, m.Accent);
    }

    private static void Cocoon(Critter m)
    {
        m.Add("trunk", "body", c =>
        {
            using var silk = Shape.Svg("M2,-146 C36,-140 54,-104 53,-62 C52,-20 32,0 0,0 C-32,0 -52,-20 -52,-62 C-52,-104 -32,-140 2,-146Z");
            c.Toy(silk, m.Skin, 3.4f, 15);
            c.Inside(silk, () =>
            {
                c.Line("M-50,-102 C-20,-102 20,-114 40,-130 M-34,-130 C-10,-116 24,-106 52,-106 M-54,-46 C-20,-28 20,-22 50,-28 M-46,-16 C-10,-18 30,-32 56,-52", m.Skin.Deep.Fade(.6f), 3);
                c.Line("M-54,-36 C-20,-20 20,-20 54,-38", m.Accent.Line, 13);
                c.Line("M-54,-36 C-20,-20 20,-20 54,-38", m.Accent.Base, 8.5f);
            });
            c.Toy(Shape.Svg("M8,-25 C-6,-44 -22,-34 -18,-22 C-14,-10 -2,-16 8,-24 C18,-16 30,-10 34,-22 C38,-34 22,-44 8,-25Z"), m.Accent, 2.6f, 4);
            c.Toy(Shape.Oval(8, -25, 5.5f, 5.5f), Palette.Gold, 2);
        });
        m.Face(5, -78, 1);
    }

    private static void PillowFort(Critter m)
    {
        m.Add("trunk", "body", c =>
        {
            Pillow(c, 0, -20, 64, 19, Palette.Blue);
            c.Line("M-36,-34 L-38,-6 M-12,-36 L-13,-4 M12,-36 L13,-4 M36,-34 L38,-6", SKColors.White.Fade(.7f), 6);
        });
        m.Add("skull", "head", c => Pillow(c, 2, -68, 56, 34, m.Skin));
        m.Face(5, -72, .95f);
        m.Add("roof", "head", 0, -102, c =>
        {
            c.Line("M2,-120 L2,-152", Palette.Wood.Line, 5);
            c.Toy(Shape.Round(3, (3, -154), (32, -145), (3, -135)), Palette.Yellow, 2.2f, 3);
            Pillow(c, 0, -114, 42, 13, m.Accent);
        }, Sway.Tip with { Length = -50 }, -5);
    }

    private static void Pillow(SKCanvas c, float x, float y, float halfWidth, float halfHeight, Tone tone)
    {
        using var unit = Shape.Svg("M-1.04,-1.06 C-.5,-.9 -.4,-1.08 0,-1.08 C.4,-1.08 .5,-.9 1.04,-1.06 C.92,-.4 .92,.4 1.04,1.06 C.5,.9 .4,1.08 0,1.08 C-.4,1.08 -.5,.9 -1.04,1.06 C-.92,.4 -.92,-.4 -1.04,-1.06Z");
        using var pillow = Shape.Move(unit, 0, 0, halfWidth, halfHeight, x, y);
        c.Toy(pillow, tone, 3.2f);
    }
}
