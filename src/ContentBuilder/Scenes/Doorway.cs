using ContentBuilder.Art;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>The tavern's door at night, through which come those who were called: a wall with a hole, and the two leaves that close it.</summary>
internal static class Doorway
{
    private const float Left = 180, Top = 310, Width = 360, Height = 630, Sill = Top + Height;
    private static readonly Tone Wall = Tone.Of("#7E5A9C"), Panel = Tone.Of("#8A5650"), Floor = Tone.Of("#94604F"), Stone = Tone.Of("#B6A6CC"), Plank = Tone.Of("#C4793F");

    public static IEnumerable<Picture> All =>
    [
        new("draw_hall", 720, 1280, Hall) { IsCutOut = true },
        new("draw_leaf_left", Width / 2, Height, c => Leaf(c, 0)) { IsCutOut = true },
        new("draw_leaf_right", Width / 2, Height, c => Leaf(c, Width / 2)) { IsCutOut = true },
    ];

    private static SKPath Arch() =>
        Shape.Svg($"M{Left},{Sill} L{Left},{Top + 190} C{Left},{Top - 64} {Left + Width},{Top - 64} {Left + Width},{Top + 190} L{Left + Width},{Sill}Z");

    private static void Hall(SKCanvas c)
    {
        using (var wall = Ink.Down(new SKRect(0, 0, 720, Sill), Wall.Deep, Wall.Shade, Wall.Base)) c.DrawRect(0, 0, 720, Sill, wall);
        for (int i = 0; i < 12; i++) c.Flat(Shape.Box((i * 62) - 8, 0, 26, Sill, 0), Wall.Light.Fade(.12f));
        for (int i = 0; i < 9; i++)
        {
            c.Toy(Shape.Box((i * 82) - 10, 716, 78, Sill - 712, 5), Panel, 2, 8);
            c.Rim(Shape.Box((i * 82) + 2, 732, 54, Sill - 752, 6), Panel.Deep.Fade(.6f), 3);
        }
        c.Toy(Shape.Box(-10, 702, 740, 18, 6), Panel with { Base = Panel.Light }, 2.4f, 5);
        Boards(c);
        Beams(c);
        using var arch = Arch();
        c.Rim(arch, Stone.Line, 118);
        c.Rim(arch, Stone.Base, 108);
        c.Rim(arch, Stone.Light.Fade(.5f), 16);
        Joints(c);
        c.Rim(arch, Stone.Line, 14);
        c.Toy(Shape.Round(8, (Left - 62, Sill - 8), (Left + Width + 62, Sill - 8), (Left + Width + 84, Sill + 30), (Left - 84, Sill + 30)), Stone, 3.4f, 8);
        foreach (float x in new[] { 76f, 644f })
        {
            c.Halo(x, 600, 130, Palette.Sun, .55f);
            c.At(x, 600, 1.05f, () => IconBook.Paint(c, "lamp"));
        }
        c.At(92, 1000, 2.2f, () => Shops.Barrel(c, 0, 0, 1));
        using var clear = new SKPaint { BlendMode = SKBlendMode.Clear, IsAntialias = true };
        c.DrawPath(arch, clear);
    }

    /// <summary>Lines between the stones of the arch: level at its sides, towards its middle above.</summary>
    private static void Joints(SKCanvas c)
    {
        for (float y = Top + 230; y < Sill - 20; y += 82)
            foreach (float x in new[] { Left - 54, Left + Width }) c.Line($"M{x + 4},{y} L{x + 50},{y}", Stone.Deep.Fade(.8f), 4);
        for (int i = 0; i <= 8; i++)
        {
            float angle = MathF.PI * (i + .5f) / 9, x = MathF.Cos(angle), y = MathF.Sin(angle);
            c.Line($"M{360 - (x * 186)},{Top + 186 - (y * 190)} L{360 - (x * 232)},{Top + 186 - (y * 238)}", Stone.Deep.Fade(.8f), 4);
        }
    }

    private static void Boards(SKCanvas c)
    {
        using (var floor = Ink.Down(new SKRect(0, Sill, 720, 1280), Floor.Deep, Floor.Shade, Floor.Base)) c.DrawRect(0, Sill, 720, 400, floor);
        for (int i = -9; i < 10; i++) c.Line($"M{360 + (i * 66)},{Sill} L{360 + (i * 150)},1290", Floor.Line.Fade(.5f), 3);
        c.Flat(Shape.Box(-20, Sill - 4, 760, 26, 0), Palette.Ink.Fade(.4f), 8);
    }

    private static void Beams(SKCanvas c)
    {
        c.Drop(Shape.Box(-10, 70, 740, 34, 6), 10, .5f);
        c.Toy(Shape.Box(-10, 70, 740, 36, 6), Panel, 3, 8);
        foreach (float x in new[] { 40f, 338f, 636f }) c.Toy(Shape.Box(x, -10, 44, 98, 6), Panel, 3, 8);
    }

    /// <summary>Half of the door. A star is cut out of it, so that one sees what waits outside.</summary>
    private static void Leaf(SKCanvas c, float from)
    {
        c.Translate(-Left - from, -Top);
        using var arch = Arch();
        c.Inside(new SKRect(Left + from, Top, Left + from + (Width / 2), Sill), () =>
        {
            c.Toy(arch, Plank, 0, 18);
            c.Inside(arch, () =>
            {
                for (float x = Left + 45; x < Left + Width; x += 45) c.Line($"M{x},{Top} L{x},{Sill}", Plank.Deep, x == 360 ? 9 : 4);
                foreach (float y in new[] { Top + 236, Sill - 96 })
                {
                    c.Toy(Shape.Box(Left - 20, y, 150, 34, 15), Palette.Navy, 3, 7, .3f);
                    c.Toy(Shape.Box(Left + Width - 130, y, 150, 34, 15), Palette.Navy, 3, 7, .3f);
                    foreach (float x in new[] { 30f, 100f, Width - 100, Width - 30 }) c.Toy(Shape.Oval(Left + x, y + 17, 7, 7), Palette.Steel, 2, 3);
                }
                c.Rim(arch, Plank.Line, 16);
                c.Rim(arch, Palette.Gold.Base, 8);
            });
            foreach (float side in new[] { -1f, 1f })
            {
                using var star = Shape.Star(360 + (side * 92), Top + 158, 50, 25, 5, 8);
                c.Rim(star, Palette.Gold.Line, 20);
                c.Rim(star, Palette.Gold.Base, 13);
                using var clear = new SKPaint { BlendMode = SKBlendMode.Clear, IsAntialias = true };
                c.DrawPath(star, clear);
                c.Rim(Shape.Oval(360 + (side * 34), Top + 400, 21, 25), Palette.Gold.Line, 15);
                c.Rim(Shape.Oval(360 + (side * 34), Top + 400, 21, 25), Palette.Gold.Base, 9);
                c.Toy(Shape.Oval(360 + (side * 34), Top + 374, 13, 13), Palette.Gold, 3, 5);
            }
        });
    }
}
