using ContentBuilder.Art;
using ContentBuilder.Figures.Puppets;
using SkiaSharp;

namespace ContentBuilder.Figures.Monsters;

/// <summary>Monsters that grew, were baked or lay about: mushroom, cactus, stone, biscuit.</summary>
internal static class Growths
{
    public static void Mushroom(Critter m)
    {
        m.Feet(Tone.Of("#B87A4E"), 20);
        m.Arm("arm", 34, -30, 10, 7.5f, m.Skin, 70);
        m.Arm("arm2", -33, -30, 10, 7.5f, m.Skin, -70);
        m.Add("stem", "body", c => c.Toy(Shape.Svg("M-36,-68 C-45,-30 -41,-8 -30,-6 C-12,1 14,1 32,-6 C43,-8 47,-30 38,-68Z"), m.Skin, 3.2f, 12));
        m.Face(5, -38, .94f);
        m.Add("cap", "head", 2, -66, c =>
        {
            c.Toy(Shape.Svg("M-76,-62 C-84,-112 -40,-144 2,-144 C46,-144 86,-112 78,-62 C71,-47 40,-59 2,-59 C-36,-59 -69,-47 -76,-62Z"), m.Accent, 3.4f, 18, .3f);
            foreach (var (x, y, rx, ry) in new[] { (-42f, -98f, 13f, 11f), (4f, -120f, 17f, 11f), (46f, -92f, 13f, 13f), (4f, -84f, 9f, 7f), (-62f, -72f, 6f, 6f) }) c.Toy(Shape.Oval(x, y, rx, ry), Palette.Cream, 1.8f);
        }, Sway.Ear with { Length = -110, Speed = 2.8f });
    }

    public static void Cactus(Critter m)
    {
        m.Feet(Tone.Of("#C8734A"), 16, .9f);
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "arm" : "arm2", "body", side * 34, -48, c => c.At(1, 0, 1, () =>
            {
                c.Toy(Shape.Join(Shape.Limb(30, -42, 12, 58, -46, 12.5f), Shape.Limb(58, -46, 12.5f, 60, -72, 11.5f)), m.Skin, 3.2f);
                c.Line("M52,-66 L56,-62 M66,-58 L70,-62 M62,-82 L62,-88", SKColors.White.Fade(.9f), 2.8f);
            }, 0, side < 0));
        m.Wobble("trunk", -20, -110, c =>
        {
            using var trunk = Shape.Box(-41, -122, 84, 118, 39);
            c.Toy(trunk, m.Skin, 3.4f, 17, .22f);
            c.Inside(trunk, () => c.Line("M-22,-120 C-30,-80 -30,-40 -22,-6 M24,-120 C32,-80 32,-40 24,-6", m.Skin.Deep.Fade(.35f), 4));
            c.Line("M-26,-104 L-30,-98 M-30,-24 L-26,-18 M34,-100 L30,-94 M30,-22 L35,-17 M0,-14 L0,-8 M-8,-112 L-5,-106", SKColors.White.Fade(.9f), 3);
        }, new Sway(3.4f, .24f, -100));
        m.Face(5, -64, 1.04f);
        m.Add("flower", "trunk_top", c =>
        {
            c.Flower(6, -126, 21, m.Accent);
            c.Toy(Shape.Oval(6, -126, 7, 7), Palette.Yellow, 2);
        });
    }

    public static void Pebble(Critter m)
    {
        m.Feet(m.Skin, 20, .95f);
        m.Arm("arm", 46, -42, 13, 8.5f, m.Skin, 40);
        m.Add("stone", "body", c =>
        {
            Boulder.Draw(c, m.Skin, 3.4f, 20, (-52, -62), (-24, -98), (26, -100), (56, -66), (52, -18), (20, -6), (-26, -6), (-54, -22));
            c.Line("M30,-92 L24,-80 L32,-72 M-46,-34 L-36,-30", m.Skin.Deep.Fade(.8f), 3.6f);
        });
        m.Arm("arm2", -46, -42, 13, 8.5f, m.Skin, -40);
        m.Add("moss", "body", 0, -94, c =>
        {
            c.Toy(Shape.Balls(-28, -90, 12, -12, -99, 14, 8, -102, 15, 26, -94, 11), m.Accent, 2.8f, 7);
            c.Line("M8,-114 C8,-122 12,-126 16,-128", m.Accent.Line, 4);
            c.Flower(18, -130, 10, Palette.Snow);
        }, new Sway(3, .3f, -60));
        m.Face(4, -54, 1.06f);
    }

    public static void Biscuit(Critter m)
    {
        m.Feet(m.Skin, 22, 1.05f);
        m.Arm("arm", 50, -70, 26, 12, m.Skin, 34);
        m.Add("biscuit", "body", c =>
        {
            using var edge = Shape.Balls(-40, -112, 14, -18, -119, 14, 4, -121, 14, 26, -119, 14, 46, -110, 14, 53, -90, 14, 55, -68, 14, 54, -46, 14, 49, -26, 14, 30, -17, 14, 6, -15, 14, -18, -16, 14, -40, -22, 14, -50, -42, 14, -52, -66, 14, -50, -90, 14, 0, -66, 50);
            c.Toy(edge, m.Skin, 3.4f, 16);
            foreach (var (x, y) in new[] { (-34f, -100f), (34f, -104f), (44f, -36f), (-38f, -34f), (2f, -110f), (-12f, -24f) }) c.Toy(Shape.Oval(x, y, 6.4f, 5.4f), Palette.Wood with { Base = Palette.Wood.Deep, Light = Palette.Wood.Base }, 2, 3);
            c.Flat(Shape.Oval(58, -96, 11, 11), m.Skin.Line.Fade(0));
        });
        m.Add("icing", "body", c => c.Toy(Shape.Svg("M-50,-92 C-52,-122 -20,-134 4,-134 C32,-134 60,-120 58,-90 C54,-80 48,-86 44,-94 C38,-100 34,-92 30,-88 C24,-84 20,-94 14,-98 C6,-100 4,-88 -2,-88 C-10,-88 -10,-100 -18,-100 C-26,-98 -26,-86 -34,-84 C-42,-82 -46,-84 -50,-92Z"), m.Accent, 2.8f, 7, .35f));
        m.Arm("arm2", -48, -70, 26, 12, m.Skin, -34);
        m.Face(4, -60, 1.06f);
        m.Add("cherry", "body", 4, -130, c =>
        {
            c.Line("M6,-142 C8,-152 14,-156 20,-158", Palette.Green.Deep, 4);
            c.Toy(Shape.Oval(5, -138, 11, 11), Palette.Red, 2.8f, 0, .9f);
        }, new Sway(3.4f, .25f, -40));
    }
}
