using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>What people say in stories and lessons: a bubble to say it in, a cloud to think it, a burst to shout it, a caption to tell it.</summary>
internal static class Speech
{
    private static readonly Tone Paper = new(SKColors.White, SKColor.Parse("#FFFDF4"), SKColor.Parse("#FFF1D4"), SKColor.Parse("#F3DBB0"), Palette.Ink);
    private static readonly Tone Dream = new(SKColors.White, SKColor.Parse("#F6F2FF"), SKColor.Parse("#E2DAFF"), SKColor.Parse("#C6BCF4"), SKColor.Parse("#6A4690"));
    private static readonly Tone Alarm = Paper with { Shade = SKColor.Parse("#FFE9A8"), Deep = SKColor.Parse("#FFC95A"), Line = Palette.Red.Deep };

    /// <summary>The box of a story's ordinary line.</summary>
    public static void Say(SKCanvas c, SKRect r)
    {
        using var box = Shape.Box(r.Left, r.Top, r.Width, r.Height, 34);
        c.Drop(box, 6, .5f);
        c.Toy(box, Paper, 4.4f, 8);
        using var seam = Shape.Box(r.Left + 9, r.Top + 9, r.Width - 18, r.Height - 18, 26);
        c.Rim(seam, Palette.Gold.Base.Fade(.55f), 2.2f);
    }

    /// <summary>Points at who speaks. Its foot lies on the box's upper edge and hides the line there.</summary>
    public static void Tail(SKCanvas c)
    {
        const string Sides = "M-26,22 C-12,18 -2,2 4,-24 C10,-4 16,14 28,22";
        c.Flat(Shape.Svg(Sides + " L28,32 L-26,32Z"), Ink.Mix(Paper.Light, Paper.Base, .45f));
        c.Line(Sides, Paper.Line, 4.4f);
    }

    /// <summary>The story's own voice: bright letters on a dark band.</summary>
    public static void Tell(SKCanvas c, SKRect r)
    {
        using var band = Shape.Box(r.Left, r.Top, r.Width, r.Height, 26);
        c.Drop(band, 5, .4f);
        c.Rim(band, Palette.Gold.Line, 8);
        c.Rim(band, Palette.Gold.Base, 4);
        c.Fade(band, SKColor.Parse("#5B3A86"), SKColor.Parse("#43286C"));
        using var seam = Shape.Box(r.Left + 9, r.Top + 9, r.Width - 18, r.Height - 18, 18);
        c.Rim(seam, Palette.Purple.Light.Fade(.28f), 2);
    }

    /// <summary>A cloud. Puffs rise from it to who thinks.</summary>
    public static void Think(SKCanvas c, float width, float height)
    {
        var r = new SKRect(46, 46, width - 46, height - 52);
        using var heart = Shape.Box(r.Left, r.Top, r.Width, r.Height, 40);
        using var cloud = Shape.Join([heart, .. Around(r, 24, _ => 0).Select((p, i) => Shape.Oval(p.X, p.Y, 35 + (i % 3 * 3), 33 + (i % 2 * 4)))]);
        c.Drop(cloud, 6, .45f);
        c.Toy(cloud, Dream, 4.2f, 9);
    }

    /// <summary>Three puffs of a thought, the smallest nearest to the head.</summary>
    public static void Puffs(SKCanvas c)
    {
        foreach (var (x, y, r) in new[] { (-14f, 18f, 13f), (4f, -4f, 9f), (16f, -22f, 6f) }) c.Toy(Shape.Oval(x, y, r * 1.1f, r), Dream, 3.4f, 3);
    }

    /// <summary>Loud: an edge of points, no two alike.</summary>
    public static void Shout(SKCanvas c, float width, float height)
    {
        var r = new SKRect(30, 30, width - 30, height - 36);
        using var burst = Shape.Round(5, Around(r, 56, i => i % 2 == 1 ? -7 : 12 + (i * 7 % 5 * 3)));
        c.Drop(burst, 6, .5f);
        c.Toy(burst, Alarm, 5, 10);
    }

    /// <summary>Lets a lesson's target through: all but a window with round corners.</summary>
    public static void Hole(SKCanvas c, float size, float radius)
    {
        using var build = new SKPathBuilder(Shape.Box(0, 0, size, size, radius)) { FillType = SKPathFillType.EvenOdd };
        build.AddRect(new SKRect(0, 0, size, size));
        using var frame = build.Detach();
        c.Flat(frame, SKColors.White);
    }

    /// <summary>A marker that sticks out of a book's left edge, open on the right where its page begins.</summary>
    public static void Marker(SKCanvas c, SKRect r, Tone t)
    {
        using var tab = Shape.Box(r.Left, r.Top, r.Width + 40, r.Height, 20);
        c.Inside(new SKRect(0, 0, r.Right, r.Bottom + 20), () =>
        {
            c.Drop(tab, 4, .32f);
            c.Toy(tab, t, 3, 6);
        });
    }

    /// <summary>Points along a box with round corners, each moved outwards by its own way.</summary>
    private static (float X, float Y)[] Around(SKRect r, int count, Func<int, float> outwards)
    {
        using var box = Shape.Box(r.Left, r.Top, r.Width, r.Height, 46);
        using var way = new SKPathMeasure(box, true);
        return [.. Enumerable.Range(0, count).Select(i =>
        {
            way.GetPositionAndTangent(way.Length * i / count, out var point, out var along);
            return (point.X + (along.Y * outwards(i)), point.Y - (along.X * outwards(i)));
        })];
    }
}
