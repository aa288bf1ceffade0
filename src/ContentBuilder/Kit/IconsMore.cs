using ContentBuilder.Art;
using ContentBuilder.Figures;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>Class marks, tab icons and the plain white signs that sit on buttons.</summary>
internal static partial class Icons
{
    public static Tone RoleTone(Role r) => r switch
    {
        Role.Attacker => Palette.Red,
        Role.Defender => Palette.Blue,
        Role.Puzzler => Palette.Purple,
        _ => Palette.Green,
    };

    /// <summary>Class mark: its own outline shape, colour and sign, so it survives at 28 px.</summary>
    public static void RoleMark(SKCanvas c, Role r)
    {
        var t = RoleTone(r);
        using var plate = r switch
        {
            Role.Attacker => Shape.Regular(0, 0, 48, 4, 12),
            Role.Defender => Shape.Svg("M0,-45 C14,-38 30,-36 40,-37 C44,8 28,34 0,47 C-28,34 -44,8 -40,-37 C-30,-36 -14,-38 0,-45Z"),
            Role.Puzzler => Shape.Regular(0, 0, 47, 6, 12, 0),
            _ => Shape.Oval(0, 0, 43, 43),
        };
        using (var rim = Ink.Stroke(SKColors.White, 15))
            c.DrawPath(plate, rim);
        c.Toy(plate, t, 4.5f, 10);
        switch (r)
        {
            case Role.Attacker:
                c.At(0, 2, .9f, () => Sign(c, "M-3,-28 L3,-28 L6,-22 L5,6 L15,6 L15,13 L5,13 L5,25 L-5,25 L-5,13 L-15,13 L-15,6 L-5,6 L-6,-22Z", t), 40);
                break;
            case Role.Defender:
                Sign(c, "M0,-25 C8,-20 16,-19 22,-19 C24,6 14,20 0,28 C-14,20 -24,6 -22,-19 C-16,-19 -8,-20 0,-25Z", t);
                break;
            case Role.Puzzler:
                Sign(c, PuzzlePiece, t);
                break;
            default:
                Sign(c, "M-8,-24 L8,-24 L8,-8 L24,-8 L24,8 L8,8 L8,24 L-8,24 L-8,8 L-24,8 L-24,-8 L-8,-8Z", t);
                break;
        }
    }

    private const string PuzzlePiece = "M-21,-14 L-7,-14 C-11,-30 11,-30 7,-14 L21,-14 L21,0 C35,-5 35,17 21,12 L21,25 L7,25 C10,13 -10,13 -7,25 L-21,25 L-21,11 C-9,15 -9,-4 -21,0Z";

    public static void Sign(SKCanvas c, string svg, Tone t)
    {
        using var sign = Shape.Svg(svg);
        using (var rim = Ink.Stroke(t.Deep, 7))
            c.DrawPath(sign, rim);
        using (var soft = Ink.Stroke(SKColors.White, 2.5f))
            c.DrawPath(sign, soft);
        c.Flat(sign, SKColors.White);
    }

    public static void Pause(SKCanvas c, Tone t) => Sign(c, "M-20,-24 L-7,-24 L-7,24 L-20,24Z M7,-24 L20,-24 L20,24 L7,24Z", t);
    public static void Plus(SKCanvas c, Tone t) => Sign(c, "M-7,-26 L7,-26 L7,-7 L26,-7 L26,7 L7,7 L7,26 L-7,26 L-7,7 L-26,7 L-26,-7 L-7,-7Z", t);
    public static void Close(SKCanvas c, Tone t) => c.At(0, 0, 1, () => Plus(c, t), 45);
    public static void Back(SKCanvas c, Tone t) => Sign(c, "M-26,0 L2,-26 L2,-10 L26,-10 L26,10 L2,10 L2,26Z", t);
    public static void Sort(SKCanvas c, Tone t) => Sign(c, "M-28,-22 L10,-22 L10,-13 L-28,-13Z M-28,-3 L2,-3 L2,6 L-28,6Z M-28,16 L-8,16 L-8,25 L-28,25Z M14,-4 L22,-4 L22,10 L31,10 L18,27 L5,10 L14,10Z", t);
    public static void Tick(SKCanvas c, Tone t) => Sign(c, "M-26,0 L-17,-9 L-6,2 L18,-21 L27,-12 L-6,20Z", t);

    public static void Town(SKCanvas c)
    {
        c.Toy(Shape.Box(16, -40, 14, 26, 3), Palette.Wood, 4);
        c.Toy(Shape.Box(-32, -8, 64, 48, 8), Palette.Cream, 4.5f, 8);
        using (var roof = Shape.Round(10, (0, -48), (50, -2), (40, 6), (-40, 6), (-50, -2)))
            c.Toy(roof, Palette.Red, 4.5f, 9);
        using (var door = Shape.Svg("M-11,40 L-11,22 C-11,10 11,10 11,22 L11,40Z"))
            c.Toy(door, Palette.Wood, 3.4f);
        c.Toy(Shape.Oval(0, -12, 8, 8), Palette.Blue, 3);
    }

    public static void Heroes(SKCanvas c) => c.At(0, 8, .74f, () =>
    {
        using (var plume = Shape.Svg("M4,-58 C-20,-84 -58,-66 -62,-30 L-30,-40Z"))
            c.Toy(plume, Palette.Red, 6);
        using (var dome = Shape.Svg("M-50,34 C-62,-34 -40,-62 2,-62 C46,-62 64,-34 52,34 C40,46 24,44 20,40 L-18,40 C-24,44 -38,46 -50,34Z"))
            c.Toy(dome, Palette.Steel, 6, 12);
        using (var slot = Shape.Svg("M-28,-12 L32,-12 C36,-12 36,4 30,6 L12,10 L12,40 L-8,40 L-8,10 L-26,6 C-32,4 -32,-12 -28,-12Z"))
            c.Flat(slot, Palette.Steel.Line);
        c.Toy(Shape.Box(-6, -64, 16, 46, 6), Palette.Gold, 4.5f);
    });

    public static void Campaign(SKCanvas c)
    {
        using (var map = Shape.Round(6, (-46, -24), (-16, -36), (16, -24), (46, -36), (46, 30), (16, 42), (-16, 30), (-46, 42)))
            c.Toy(map, Palette.Cream, 4.5f, 8);
        c.Line("M-16,-32 L-16,28 M16,-22 L16,38", Palette.Cream.Shade, 3.5f);
        c.Line("M-32,22 C-22,6 -10,22 0,12 C8,4 10,0 18,2", Palette.Red.Base, 5.5f);
        using (var pin = Shape.Svg("M24,8 C8,-12 6,-40 26,-42 C46,-40 42,-12 24,8Z"))
            c.Toy(pin, Palette.Red, 4);
        c.Flat(Shape.Oval(25, -22, 7, 7), SKColors.White);
    }

    public static void Guild(SKCanvas c)
    {
        c.Toy(Shape.Limb(-40, -42, 5, 40, -42, 5), Palette.Wood, 4);
        using (var flag = Shape.Round(6, (-32, -42), (32, -42), (32, 42), (0, 24), (-32, 42)))
            c.Toy(flag, Palette.Blue, 4.5f, 9);
        using var star = Shape.Star(0, -9, 22, 11, 5, 4);
        c.Toy(star, Palette.Gold, 3.4f);
    }

    public static void Shop(SKCanvas c)
    {
        c.Toy(Shape.Box(-36, -8, 72, 48, 7), Palette.Cream, 4.5f, 8);
        c.Toy(Shape.Box(-26, 8, 24, 32, 5), Palette.Wood, 3.2f);
        c.Toy(Shape.Box(6, 8, 22, 18, 5), Palette.Blue, 3.2f);
        for (var i = 0; i < 4; i++)
        {
            using var strip = Shape.Svg($"M{-46 + i * 23},-42 L{-23 + i * 23},-42 L{-23 + i * 23},-6 C{-23 + i * 23},8 {-46 + i * 23},8 {-46 + i * 23},-6Z");
            c.Toy(strip, i % 2 == 0 ? Palette.Red : Palette.Snow with { Line = Palette.Red.Line }, 3.6f, 5);
        }
    }

    public static void Star(SKCanvas c, bool lit = true)
    {
        using var star = Shape.Star(0, 3, 50, 26, 5, 10);
        c.Toy(star, lit ? Palette.Yellow : Palette.Off, 6.5f, 11);
        if (lit) c.Line("M-8,-20 L-13,-9", SKColors.White, 6);
    }

    public static void Hourglass(SKCanvas c)
    {
        using (var glass = Shape.Svg("M-28,-38 L28,-38 C28,-14 8,-8 8,0 C8,8 28,14 28,38 L-28,38 C-28,14 -8,8 -8,0 C-8,-8 -28,-14 -28,-38Z"))
            c.Toy(glass, Palette.Snow, 4.5f, 7);
        c.Flat(Shape.Svg("M-18,-18 L18,-18 C12,-10 4,-6 0,2 C-4,-6 -12,-10 -18,-18Z M-22,36 C-18,22 -6,20 0,14 C6,20 18,22 22,36Z"), Palette.Yellow.Shade);
        foreach (var y in new[] { -42f, 42f })
            c.Toy(Shape.Box(-37, y - 8, 74, 16, 8), Palette.Gold, 4.5f, 5);
    }

    public static void Quest(SKCanvas c)
    {
        c.Toy(Shape.Box(-34, -38, 68, 82, 10), Palette.Wood, 4.5f, 8);
        c.Toy(Shape.Box(-26, -28, 52, 64, 5), Palette.Cream, 2.4f, 5);
        c.Toy(Shape.Box(-16, -48, 32, 18, 7), Palette.Steel, 3.6f);
        c.Line("M-17,-10 L-12,-4 L-4,-14 M-17,12 L-12,18 L-4,8", Palette.Green.Shade, 5);
        c.Line("M4,-8 L17,-8 M4,14 L17,14", Palette.Cream.Deep, 5);
    }

    public static void Calendar(SKCanvas c)
    {
        c.Toy(Shape.Box(-40, -36, 80, 78, 12), Palette.Cream, 4.5f, 9);
        using (var top = Shape.Svg("M-40,-10 L-40,-26 C-40,-36 -36,-38 -28,-38 L28,-38 C36,-38 40,-36 40,-26 L40,-10Z"))
            c.Toy(top, Palette.Red, 4, 6);
        foreach (var x in new[] { -20f, 20f })
            c.Toy(Shape.Limb(x, -44, 5, x, -30, 5), Palette.Steel, 3);
        c.At(0, 15, .46f, () => Star(c));
    }
}
