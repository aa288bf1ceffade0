using ContentBuilder.Art;
using ContentBuilder.Figures.Puppets;
using SkiaSharp;

namespace ContentBuilder.Figures.Monsters;

/// <summary>Monsters without bones: slime, drops, bubbles, puddles, soot, ghosts.</summary>
internal static class Blobs
{
    private static readonly Sway Jelly = new(2.6f, .2f, -90);

    public static void Slime(Critter m)
    {
        m.Wobble("slime", -30, -116, c =>
        {
            using var body = Shape.Svg("M-60,-10 C-68,-60 -36,-104 -6,-112 C-2,-126 8,-136 20,-136 C14,-126 16,-118 22,-110 C46,-98 70,-56 62,-10 C58,2 42,-2 32,1 C18,6 6,0 -8,3 C-24,6 -56,4 -60,-10Z");
            Wet(c, body, m.Skin);
            c.Inside(body, () =>
            {
                foreach (var (x, y, r) in new[] { (-38f, -24f, 6f), (44f, -34f, 5f), (36f, -16f, 3.4f), (-26f, -12f, 3.6f), (30f, -84f, 4f) }) c.Flat(Shape.Oval(x, y, r, r), SKColors.White.Fade(.5f));
            });
        }, Jelly);
        m.Face(6, -50, 1.1f);
    }

    /// <summary>Wet things have one hard light; it tells jelly from cloth.</summary>
    private static void Wet(SKCanvas c, SKPath body, Tone t)
    {
        c.Toy(body, t, 3.4f, 18, .4f);
        var b = body.Bounds;
        c.Inside(body, () => c.Halo(b.MidX + 4, b.Bottom - 14, b.Width * .46f, t.Light, .8f));
        c.At(b.Left + (b.Width * .25f), b.Top + (b.Height * .42f), 1, () => c.Flat(Shape.Oval(0, 0, 5.4f, 14), SKColors.White.Fade(.9f), .8f), 28);
        c.Flat(Shape.Oval(b.Left + (b.Width * .14f), b.Top + (b.Height * .6f), 3.4f, 4.6f), SKColors.White.Fade(.85f));
    }

    public static void Plum(Critter m)
    {
        m.Add("leaf", "body", 4, -104, c =>
        {
            c.Toy(Shape.Limb(4, -100, 4.6f, 10, -124, 4f), Palette.Wood, 2.8f);
            c.Toy(Shape.Svg("M10,-116 C24,-136 48,-134 58,-122 C48,-104 26,-102 10,-114Z"), m.Accent, 2.8f, 6);
            c.Line("M14,-116 C28,-120 40,-122 50,-122", m.Accent.Deep.Fade(.6f), 2.4f);
        }, Sway.Ear with { Length = -50 });
        m.Wobble("plum", -20, -104, c =>
        {
            using var body = Shape.Svg("M2,-106 C30,-118 64,-88 62,-46 C60,-10 36,2 2,2 C-34,2 -58,-12 -58,-48 C-58,-90 -26,-118 2,-106Z");
            Wet(c, body, m.Skin);
            c.Inside(body, () => c.Line("M2,-108 C-14,-84 -20,-50 -10,0", m.Skin.Deep.Fade(.35f), 5, 1.5f));
        }, Jelly with { Speed = 3.2f });
        m.Face(7, -50, 1.05f);
    }

    public static void Ghost(Critter m)
    {
        m.Puppet["body"].Shift = new SKPoint(0, -8);
        m.Dangle("sheet", "body", new(2, -70), new(0, 0), c =>
        {
            using var sheet = Shape.Svg("M-46,-8 C-58,-66 -42,-126 2,-126 C46,-126 60,-66 50,-8 C43,4 35,-10 27,-10 C17,-10 12,5 2,5 C-8,5 -13,-10 -23,-10 C-31,-10 -39,4 -46,-8Z");
            c.Toy(sheet, m.Skin, 3.2f, 18, .2f);
            c.Line("M-26,-40 C-30,-28 -30,-20 -28,-12 M4,-34 C2,-22 2,-12 2,-2 M30,-40 C34,-28 34,-20 32,-12", m.Skin.Deep.Fade(.45f), 3);
            c.Toy(Shape.Box(24, -112, 22, 18, 4), m.Accent, 2, 3);
            c.Line("M28,-108 L42,-98 M42,-108 L28,-98", m.Accent.Light, 1.8f);
        }, Sway.Cloth with { Length = 50 });
        m.Face(6, -74, 1.05f);
        m.Arm("arm", 40, -58, 15, 9, m.Skin, 60);
        m.Arm("arm2", -40, -58, 15, 9, m.Skin, -60);
    }

    public static void InkDrop(Critter m)
    {
        m.Add("quill", "body", 12, -104, c =>
        {
            c.Toy(Shape.Svg("M12,-96 C4,-122 18,-150 46,-160 C50,-134 38,-108 18,-94Z"), Palette.Snow, 2.8f, 6);
            c.Line("M14,-96 C22,-116 32,-136 42,-152", Palette.Snow.Deep, 2.4f);
        }, Sway.Ear with { Length = -50 });
        m.Wobble("drop", -24, -112, c =>
        {
            using var body = Shape.Svg("M2,-122 C10,-100 54,-78 56,-38 C58,-16 66,-10 68,-4 C56,6 40,-2 30,1 C16,8 2,-2 -10,3 C-24,8 -40,-2 -62,2 C-64,-8 -54,-14 -52,-36 C-50,-78 -8,-100 2,-122Z");
            Wet(c, body, m.Skin);
            c.Toy(Shape.Oval(-70, -2, 6, 4.6f), m.Skin, 2.4f);
        }, Jelly with { Speed = 2.2f });
        m.Face(6, -44, 1.08f);
    }

    public static void Bubble(Critter m)
    {
        m.Puppet["body"].Shift = new SKPoint(0, -12);
        m.Wobble("bubble", -20, -100, c =>
        {
            using var ball = Shape.Oval(2, -56, 54, 54);
            c.Rim(ball, m.Skin.Line, 7);
            using (var glass = Ink.Glow(2, -56, 54, SKColors.White.Fade(.5f), m.Skin.Light.Fade(.62f), m.Accent.Base.Fade(.7f))) c.DrawPath(ball, glass);
            c.Inside(ball, () =>
            {
                Brush.Edge(c, ball, SKColor.Parse("#FFA8E0").Fade(.8f), -5, -7, 8);
                Brush.Edge(c, ball, SKColor.Parse("#8AF0FF").Fade(.8f), 6, 6, 7);
                Brush.Edge(c, ball, SKColor.Parse("#FFF6A0").Fade(.6f), 8, -4, 5);
            });
            c.Line("M-38,-70 C-34,-86 -22,-95 -10,-98", SKColors.White.Fade(.95f), 7, .4f);
            c.Flat(Shape.Oval(34, -28, 5, 7), SKColors.White.Fade(.8f), .5f);
            c.Toy(Shape.Oval(-54, -104, 10, 10), m.Skin with { Base = m.Skin.Light }, 2.4f, 3, .9f);
            c.Toy(Shape.Oval(58, -98, 6.4f, 6.4f), m.Skin with { Base = m.Skin.Light }, 2.2f, 2, .9f);
        }, Jelly with { Speed = 3.4f, Damping = .14f });
        m.Face(6, -56, 1.04f);
    }

    public static void Puddle(Critter m)
    {
        m.Add("water", "step", c =>
        {
            using var pool = Shape.Svg("M-84,-10 C-86,-26 -52,-30 -26,-28 C0,-34 40,-34 62,-26 C88,-24 92,-8 70,-2 C48,8 22,2 0,6 C-28,10 -80,6 -84,-10Z");
            Wet(c, pool, m.Skin);
            c.Rim(Shape.Oval(2, -14, 52, 9), m.Skin.Light.Fade(.8f), 2.6f);
        });
        m.Add("boat", "step", -58, -22, c =>
        {
            c.Toy(Shape.Round(2, (-58, -64), (-42, -32), (-74, -32)), Palette.Cream, 2.6f, 4);
            c.Toy(Shape.Round(3, (-84, -36), (-32, -36), (-44, -18), (-72, -18)), Palette.Cream, 2.6f, 4);
            c.Line("M-58,-62 L-58,-34", Palette.Cream.Deep, 2.2f);
        }, Sway.Ear with { Length = -60, Speed = 1.6f });
        m.Wobble("dome", -16, -72, c =>
        {
            using var dome = Shape.Svg("M-38,-14 C-40,-56 -18,-80 8,-80 C36,-80 52,-54 50,-14 C40,-6 -28,-6 -38,-14Z");
            Wet(c, dome, m.Skin);
        }, Jelly);
        m.Face(8, -44, .86f);
    }

    public static void Soot(Critter m)
    {
        m.Feet(m.Accent, 16, .8f);
        m.Wobble("fur", -20, -100, c =>
        {
            using var fur = Shape.Star(2, -54, 60, 49, 19, 5);
            c.Toy(fur, m.Skin, 3.2f, 16);
            c.Inside(fur, () => c.Line("M-34,-84 L-28,-76 M-12,-98 L-9,-88 M16,-98 L15,-88 M40,-80 L33,-74 M-48,-54 L-38,-52 M-40,-26 L-31,-30 M-10,-10 L-8,-19 M22,-10 L19,-20 M46,-30 L38,-34", m.Skin.Light.Fade(.6f), 3));
        }, Jelly with { Speed = 3.6f });
        m.Face(6, -54, 1.12f);
        m.Add("spark", "body", 6, -104, c =>
        {
            c.Halo(6, -118, 26, SKColor.Parse("#FFB03A"), .8f);
            c.Toy(Shape.Svg("M8,-142 C14,-128 24,-122 20,-110 C16,-100 -6,-100 -8,-110 C-10,-120 4,-126 8,-142Z"), Palette.Yellow with { Shade = SKColor.Parse("#FF7A2A") }, 2.8f, 6);
        }, Sway.Tip with { Length = -40 });
    }
}
