using ContentBuilder.Art;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Posters;

/// <summary>What lies in front of an event's scene. It goes on to the foot of the page, so that the rows stand in the event, not beside it.</summary>
internal static class Grounds
{
    /// <summary>Where it begins.</summary>
    public const float Edge = 350;

    private const float Width = 712, Height = 1076;

    public static Action<SKCanvas> Lawn(Tone tone, params Tone[] flowers) => c =>
    {
        using var hill = Shape.Svg($"M-20,{Edge + 22} C110,{Edge - 8} 250,{Edge + 4} 380,{Edge} C530,{Edge - 12} 630,{Edge + 2} 740,{Edge + 18} L740,{Height + 20} L-20,{Height + 20}Z");
        Fill(c, hill, tone);
        var random = new Random(6);
        for (int i = 0; i < 26; i++)
        {
            float x = (i * 29) + random.Next(14), y = Edge + 10 - (MathF.Sin(x / 230) * 9) + random.Next(10);
            if (i % 3 == 0 && flowers.Length > 0) c.Flower(x, y, 9 + random.Next(4), flowers[i / 3 % flowers.Length]);
            else Scenery.Tuft(c, x, y + 8, .9f, tone with { Base = tone.Shade, Shade = tone.Deep });
        }
    };

    /// <summary>A laid table: lace hangs over its edge.</summary>
    public static Action<SKCanvas> Table(Tone tone) => c =>
    {
        Fill(c, Shape.Box(-20, Edge, Width + 40, Height, 0), tone);
        c.Flat(Shape.Box(-20, Edge + 14, Width + 40, 50, 0), tone.Deep.Fade(.4f), 8);
        for (float x = 4; x < Width + 30; x += 44)
        {
            using var lace = Shape.Oval(x, Edge + 26, 25, 27);
            c.Toy(lace, Palette.Snow with { Line = tone.Line }, 2.4f, 6);
            c.Flat(Shape.Oval(x, Edge + 36, 6, 6), tone.Base);
            foreach (float side in new[] { -11f, 11f }) c.Flat(Shape.Oval(x + side, Edge + 31, 3.4f, 3.4f), tone.Light);
        }
        c.Toy(Shape.Box(-20, Edge - 14, Width + 40, 36, 10), Palette.Snow with { Line = tone.Line }, 3, 9);
        c.Line($"M-10,{Edge + 10} L{Width + 10},{Edge + 10}", tone.Base, 4);
    };

    /// <summary>The front of a stage: boards above, a curtain in folds below.</summary>
    public static Action<SKCanvas> Stage(Tone tone) => c =>
    {
        Fill(c, Shape.Box(-20, Edge, Width + 40, Height, 0), tone);
        for (float x = 18; x < Width; x += 52)
        {
            c.Line($"M{x},{Edge + 20} Q{x + 7},{Edge + 320} {x},{Height}", tone.Deep.Fade(.35f), 9, 5);
            c.Line($"M{x + 22},{Edge + 20} Q{x + 28},{Edge + 320} {x + 22},{Height}", SKColors.White.Fade(.14f), 10, 5);
        }
        for (int i = 0; i < 6; i++)
        {
            float x = i * 119.5f - 2;
            using var swag = Shape.Svg($"M{x},{Edge + 16} L{x + 119},{Edge + 16} C{x + 108},{Edge + 76} {x + 11},{Edge + 76} {x},{Edge + 16}Z");
            c.Toy(swag, tone with { Light = tone.Base, Base = tone.Shade, Shade = tone.Deep }, 2.6f, 10);
            c.Line($"M{x + 5},{Edge + 34} C{x + 24},{Edge + 68} {x + 95},{Edge + 68} {x + 114},{Edge + 34}", Palette.Gold.Base, 4);
            c.Toy(Shape.Oval(x, Edge + 24, 9, 9), Palette.Gold, 2.4f, 4);
        }
        c.Toy(Shape.Box(-20, Edge - 12, Width + 40, 34, 8), Palette.Wood with { Base = Palette.Wood.Light }, 3, 9);
        for (float x = 60; x < Width; x += 118) c.Line($"M{x},{Edge - 9} L{x},{Edge + 18}", Palette.Wood.Deep, 2.4f);
    };

    /// <summary>Beyond the edge of an island.</summary>
    public static Action<SKCanvas> Clouds(Tone tone) => c =>
    {
        Fill(c, Shape.Box(-20, Edge + 40, Width + 40, Height, 0), tone);
        foreach (var (x, y, r) in new[] { (10f, 16f, 66f), (104f, 30f, 58f), (190f, 18f, 62f), (290f, 34f, 60f), (384f, 20f, 64f), (484f, 32f, 56f), (570f, 16f, 66f), (670f, 28f, 62f), (730f, 14f, 56f) })
            c.Toy(Shape.Oval(x, Edge + y + 26, r, r * .62f), Palette.Snow with { Line = tone.Base, Shade = tone.Light }, 0, 16);
        c.Flat(Shape.Box(-20, Edge + 56, Width + 40, 50, 0), SKColors.White.Fade(.5f), 22);
    };

    /// <summary>A rug with fringes, for events that take place indoors.</summary>
    public static Action<SKCanvas> Rug(Tone tone) => c =>
    {
        Fill(c, Shape.Box(-20, Edge, Width + 40, Height, 0), tone);
        for (float x = -6; x < Width + 10; x += 15) c.Line($"M{x},{Edge - 6} L{x - 3},{Edge - 24}", Palette.Cream.Shade, 5);
        c.Toy(Shape.Box(-20, Edge - 10, Width + 40, 46, 6), tone with { Light = tone.Base, Base = tone.Shade, Shade = tone.Deep }, 2.6f, 8);
        for (float x = 10; x < Width + 20; x += 50) c.Toy(Shape.Round(4, (x, Edge - 1), (x + 16, Edge + 13), (x, Edge + 27), (x - 16, Edge + 13)), Palette.Gold, 2, 4);
    };

    /// <summary>A dark hill, strewn with stars.</summary>
    public static Action<SKCanvas> Night => c =>
    {
        var navy = Palette.Navy with { Light = SKColor.Parse("#6E7FE0"), Base = SKColor.Parse("#3F4CA8"), Shade = SKColor.Parse("#333C90") };
        using var hill = Shape.Svg($"M-20,{Edge - 4} C140,{Edge - 40} 300,{Edge + 4} 430,{Edge - 6} C560,{Edge - 20} 640,{Edge - 12} 740,{Edge + 12} L740,{Height + 20} L-20,{Height + 20}Z");
        Fill(c, hill, navy);
        var random = new Random(12);
        for (int i = 0; i < 70; i++)
        {
            float x = random.Next(712), y = Edge + 30 + random.Next(700), size = 2 + random.Next(5);
            c.Flat(Shape.Star(x, y, size * 1.6f, size * .5f, 4, .6f), Palette.Sun.Fade(.3f + (random.Next(5) * .1f)));
        }
    };

    private static void Fill(SKCanvas c, SKPath shape, Tone tone)
    {
        c.Flat(Shape.Move(shape, 0, 0, 1, 1, 0, -5), Palette.Ink.Fade(.22f), 7);
        c.Inside(shape, () =>
        {
            Wallpaper.Draw(c, tone, new SKRect(0, 0, Width, Height), Width / 2, Edge + 130);
            Brush.Edge(c, shape, tone.Light.Fade(.8f), 0, 5, 4);
        });
        c.Rim(shape, tone.Line.Fade(.8f), 2.6f);
    }
}
