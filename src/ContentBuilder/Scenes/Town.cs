using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Buildings, (0,0) = middle of the threshold. Walls lean outwards a little and roofs bulge: nothing is ruler-straight.</summary>
internal static class Town
{
    private static readonly Tone Sandstone = Tone.Of("#FFE0A6") with { Light = SKColor.Parse("#FFF6D6"), Line = SKColor.Parse("#A8683C") }; // warmer than the clouds behind it

    /// <summary>A wall is a toy plus two shadows that make it stand: one thrown by the eaves, one on the side away from the sun.</summary>
    private static void WallOf(SKCanvas c, SKPath p, Tone t, float eaveY, float eave = 15, float line = 3.6f)
    {
        c.Toy(p, t, line, 12);
        var b = p.Bounds;
        c.Inside(p, () =>
        {
            using var side = new SKPaint { Shader = SKShader.CreateLinearGradient(new(b.MidX, 0), new(b.Right, 0), [Palette.Ink.Fade(0), Palette.Ink.Fade(.2f)], SKShaderTileMode.Clamp) };
            c.DrawRect(b, side);
            using var under = Ink.Fill(Palette.Ink.Fade(.38f), 3.5f);
            c.DrawRect(new SKRect(b.Left - 20, eaveY - 40, b.Right + 20, eaveY + eave), under);
        });
    }

    /// <summary>Grass and flowers hide the hard line where a wall meets the ground.</summary>
    public static void Skirt(SKCanvas c, float left, float right, int seed)
    {
        var rnd = new Random(seed);
        for (var x = left; x < right; x += 15 + rnd.Next(12))
            Scenery.Tuft(c, x, 6 + rnd.Next(4), .42f + .2f * (float)rnd.NextDouble(), Tone.Of("#66C448"));
    }

    /// <summary>Roof with rows of scalloped tiles.</summary>
    public static void Roof(SKCanvas c, SKPath roof, Tone t, float row = 17)
    {
        c.Toy(roof, t, 3.6f, 12);
        var b = roof.Bounds;
        c.Inside(roof, () =>
        {
            var odd = false;
            for (var y = b.Top + row; y < b.Bottom; y += row, odd = !odd)
                for (var x = b.Left - row + (odd ? row * .6f : 0); x < b.Right + row; x += row * 1.2f)
                {
                    using var tile = new SKPathBuilder();
                    tile.AddArc(new SKRect(x, y - row * .5f, x + row * 1.2f, y + row * .45f), 15, 150);
                    using var path = tile.Detach();
                    c.DrawPath(path, Ink.Stroke(t.Deep.Fade(.5f), 2.6f));
                    c.At(0, 2.6f, 1, () => c.DrawPath(path, Ink.Stroke(t.Light.Fade(.4f), 1.8f)));
                }
            using var side = new SKPaint { Shader = SKShader.CreateLinearGradient(new(b.MidX - b.Width * .1f, 0), new(b.Right, 0), [t.Deep.Fade(0), t.Deep.Fade(.55f)], SKShaderTileMode.Clamp) };
            c.DrawRect(b, side);
        });
    }

    public static void Window(SKCanvas c, float x, float y, float w, float h, bool flowers = false)
    {
        using var frame = Shape.Svg($"M{x - w / 2},{y + h / 2} L{x - w / 2},{y - h * .1f} C{x - w / 2},{y - h * .66f} {x + w / 2},{y - h * .66f} {x + w / 2},{y - h * .1f} L{x + w / 2},{y + h / 2}Z");
        c.DrawPath(frame, Ink.Stroke(Palette.Wood.Line, 10));
        c.DrawPath(frame, Ink.Stroke(Tone.Of("#E3A35E").Base, 5));
        using (var glass = Ink.Down(frame.Bounds, SKColor.Parse("#6CC8F8"), SKColor.Parse("#C8F2FF")))
            c.DrawPath(frame, glass);
        c.Line($"M{x - w * .28f},{y + h * .1f} L{x + w * .1f},{y - h * .3f}", SKColors.White.Fade(.8f), w * .14f);
        c.Line($"M{x},{y - h * .45f} L{x},{y + h / 2} M{x - w / 2},{y + h * .08f} L{x + w / 2},{y + h * .08f}", Palette.Wood.Deep, 2.8f);
        if (!flowers) return;
        c.Toy(Shape.Box(x - w * .72f, y + h / 2, w * 1.44f, 9, 4), Palette.Wood, 2.4f);
        for (var i = 0; i < 3; i++)
            c.Flower(x + (i - 1) * w * .46f, y + h / 2 - 2, 8, i == 1 ? Palette.Snow : Tone.Of("#FF7FA8"));
    }

    public static void Door(SKCanvas c, float x, float y, float w, float h)
    {
        using var frame = Opening(x, y, w, h);
        c.DrawPath(frame, Ink.Stroke(Palette.Stone.Line, 15));
        c.DrawPath(frame, Ink.Stroke(Palette.Stone.Light, 9));
        DoorLeaf(c, x, y, w, h);
    }

    /// <summary>What turns on the hinges of a door.</summary>
    public static void DoorLeaf(SKCanvas c, float x, float y, float w, float h)
    {
        using var door = Opening(x, y, w, h);
        c.Toy(door, Palette.Wood, 2.4f, 8);
        c.Line($"M{x - w * .17f},{y - 4} L{x - w * .17f},{y - h * .9f} M{x + w * .17f},{y - 4} L{x + w * .17f},{y - h * .9f}", Palette.Wood.Deep, 2.6f);
        c.Toy(Shape.Oval(x + w * .3f, y - h * .42f, 4, 4), Palette.Gold, 1.8f);
    }

    /// <summary>The room behind an open door, by the light of its fire.</summary>
    public static void Indoors(SKCanvas c, float x, float y, float w, float h)
    {
        using var door = Opening(x, y, w, h);
        c.Fade(door, SKColor.Parse("#D9642E"), SKColor.Parse("#FFE08A"));
        c.Rim(door, Palette.Wood.Line, 2.4f);
    }

    private static SKPath Opening(float x, float y, float w, float h) =>
        Shape.Svg($"M{x - w / 2},{y} L{x - w / 2},{y - h * .6f} C{x - w / 2},{y - h * 1.12f} {x + w / 2},{y - h * 1.12f} {x + w / 2},{y - h * .6f} L{x + w / 2},{y}Z");

    private static void Bricks(SKCanvas c, Tone t, params (float X, float Y)[] at)
    {
        foreach (var (x, y) in at)
        {
            c.Flat(Shape.Box(x, y, 19, 9, 3.5f), t.Shade.Fade(.75f));
            c.Flat(Shape.Box(x + 1, y + 1, 17, 3, 1.5f), t.Light.Fade(.8f));
        }
    }

    public static void Flag(SKCanvas c, float x, float y, Tone t, float s = 1) => c.At(x, y, s, () =>
    {
        c.Toy(Shape.Limb(0, 0, 2.6f, 0, -46, 2.6f), Palette.Gold, 2.2f);
        c.Toy(Shape.Svg("M2,-46 C16,-54 24,-38 44,-44 C38,-36 38,-30 42,-22 C26,-18 16,-32 2,-24Z"), t, 2.6f, 5);
        c.Toy(Shape.Oval(0, -49, 4.5f, 4.5f), Palette.Gold, 2);
    });

    public static void Gate(SKCanvas c)
    {
        c.Ground(0, 0, 330, .4f);
        using (var wall = Shape.Join(Shape.Box(-78, -150, 156, 152, 6), Shape.Box(-78, -172, 28, 30, 5), Shape.Box(-36, -172, 28, 30, 5), Shape.Box(8, -172, 28, 30, 5), Shape.Box(50, -172, 28, 30, 5)))
            WallOf(c, wall, Sandstone, -190);
        Bricks(c, Sandstone, (-62, -136), (-28, -126), (36, -134), (54, -104), (-66, -96), (46, -60));
        Door(c, 0, 2, 82, 104);
        c.Toy(Shape.Svg("M0,-132 C10,-124 18,-124 24,-124 C26,-104 16,-92 0,-84 C-16,-92 -26,-104 -24,-124 C-18,-124 -10,-124 0,-132Z"), Palette.Gold, 3, 7, .4f);
        using (var star = Shape.Star(0, -108, 12, 6, 5, 2.5f))
            c.Toy(star, Palette.Red, 2);
        foreach (var s in new[] { -1f, 1f })
        {
            using (var shaft = Shape.Round(9, (s * 106 - 37, -206), (s * 106 + 37, -206), (s * 106 + 42, 4), (s * 106 - 42, 4)))
                WallOf(c, shaft, Sandstone, -194, 14, 3.8f);
            Bricks(c, Sandstone, (s * 106 - 26, -40), (s * 106 + 6, -56), (s * 106 - 8, -16), (s * 106 - 28, -140), (s * 106 + 8, -178));
            c.Toy(Shape.Box(s * 106 - 45, -214, 90, 20, 8), Sandstone, 3.4f);
            Window(c, s * 106, -152, 24, 38);
            using (var banner = Shape.Round(4, (s * 106 - 17, -112), (s * 106 + 17, -112), (s * 106 + 17, -52), (s * 106, -64), (s * 106 - 17, -52)))
                c.Toy(banner, Palette.Red, 3, 6);
            c.Toy(Shape.Oval(s * 106, -90, 8, 8), Palette.Gold, 2);
            using (var cone = Shape.Svg($"M{s * 106},-320 C{s * 106 + 12},-284 {s * 106 + 30},-240 {s * 106 + 58},-214 C{s * 106 + 46},-200 {s * 106 - 46},-200 {s * 106 - 58},-214 C{s * 106 - 30},-240 {s * 106 - 12},-284 {s * 106},-320Z"))
                Roof(c, cone, Palette.Blue);
            Flag(c, s * 106, -314, Palette.Yellow, .9f);
            Skirt(c, s * 106 - 44, s * 106 + 44, 5);
        }
    }

    public static void Tower(SKCanvas c)
    {
        c.Ground(0, 0, 130, .4f);
        using (var shaft = Shape.Svg("M-36,-250 L36,-250 C34,-170 38,-80 50,2 C20,8 -20,8 -50,2 C-38,-80 -34,-170 -36,-250Z"))
            WallOf(c, shaft, Palette.Stone with { Light = SKColor.Parse("#FFFFFF"), Base = SKColor.Parse("#E2E2F8"), Shade = SKColor.Parse("#B8B8E2") }, -230, 16, 3.8f);
        Bricks(c, Palette.Stone, (-26, -60), (4, -84), (-18, -150), (8, -182), (12, -36));
        Door(c, 0, 4, 34, 52);
        Window(c, 0, -122, 22, 34, true);
        Window(c, 0, -206, 22, 30);
        c.Toy(Shape.Svg("M-52,-256 C-52,-236 -40,-230 0,-230 C40,-230 52,-236 52,-256Z"), Palette.Gold, 3.4f);
        using (var cone = Shape.Svg("M6,-388 C10,-344 34,-290 70,-258 C54,-242 -54,-242 -70,-258 C-36,-290 -12,-336 6,-388Z"))
            Roof(c, cone, Palette.Purple);
        c.Halo(6, -398, 44, Palette.Sun, .95f);
        using (var star = Shape.Star(6, -398, 19, 9.5f, 5, 4))
            c.Toy(star, Palette.Gold, 3);
        foreach (var (x, y) in new[] { (-42f, -12f), (-38f, -34f), (-34f, -54f), (-40f, 0f) })
            c.Toy(Shape.Oval(x, y, 10, 9), Palette.Green, 2.4f);
    }

    public static void Lamp(SKCanvas c, bool isLit = true)
    {
        c.Ground(0, 0, 40, .35f);
        c.Toy(Shape.Limb(0, -84, 4, 0, -2, 5), Palette.Navy, 2.8f);
        c.Toy(Shape.Box(-11, -8, 22, 10, 4), Palette.Navy, 2.6f);
        if (isLit) c.Halo(0, -100, 34, Palette.Sun, .8f);
        c.Toy(Shape.Round(5, (-12, -112), (12, -112), (8, -86), (-8, -86)), isLit ? Palette.Yellow : Palette.Stone, 2.8f, 0, .7f);
        c.Toy(Shape.Round(4, (0, -126), (17, -110), (-17, -110)), Palette.Navy, 2.6f);
    }

    /// <summary>String of pennants between two points, sagging in the middle.</summary>
    public static void Bunting(SKCanvas c, float x1, float y1, float x2, float y2, float sag)
    {
        var (mx, my) = ((x1 + x2) / 2, (y1 + y2) / 2 + sag * 2);
        c.Line($"M{x1},{y1} Q{mx},{my} {x2},{y2}", Palette.Wood.Line, 2.6f);
        var n = (int)(MathF.Abs(x2 - x1) / 24);
        for (var i = 0; i < n; i++)
        {
            var t = (i + .5f) / n;
            var (x, y) = ((1 - t) * (1 - t) * x1 + 2 * t * (1 - t) * mx + t * t * x2, (1 - t) * (1 - t) * y1 + 2 * t * (1 - t) * my + t * t * y2);
            c.Toy(Shape.Round(3, (x - 9, y), (x + 9, y), (x, y + 19)), Palette.Of((Element)(i % 5)), 1.8f, 3);
        }
    }

    public static void Balloon(SKCanvas c)
    {
        c.Line("M-26,-62 L-12,-14 M26,-62 L12,-14", Palette.Wood.Line, 2.6f);
        using var bag = Shape.Svg("M0,-178 C46,-178 66,-146 64,-116 C62,-88 36,-70 24,-54 L-24,-54 C-36,-70 -62,-88 -64,-116 C-66,-146 -46,-178 0,-178Z");
        c.Toy(bag, Palette.Red, 3, 16);
        c.Inside(bag, () =>
        {
            foreach (var s in new[] { -1f, 1f })
                c.Flat(Shape.Svg($"M{s * 4},-180 C{s * 44},-160 {s * 40},-90 {s * 14},-50 L{s * 30},-50 C{s * 62},-90 {s * 70},-160 {s * 4},-180Z"), Palette.Cream.Light.Fade(.92f));
            Brush.Edge(c, bag, Palette.Ink.Fade(.3f), -8, -10, 9);
        });
        c.Flat(Shape.Oval(-30, -140, 8, 18), SKColors.White.Fade(.7f), 2);
        c.Toy(Shape.Box(-17, -18, 34, 26, 8), Palette.Wood, 2.8f);
        c.Toy(Shape.Box(-20, -21, 40, 9, 4), Palette.Gold, 2.4f);
    }
}
