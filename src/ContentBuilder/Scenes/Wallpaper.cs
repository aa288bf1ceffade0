using ContentBuilder.Art;
using ContentBuilder.Board;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Quiet grounds for pages: one colour, soft beams and the marks of the five glims as a pattern.</summary>
internal static class Wallpaper
{
    public static void Page(SKCanvas c, Tone t) => Draw(c, t, new SKRect(0, 0, 720, 1280), 560, 120);

    /// <summary>Stage behind a single hero. Its foot melts into the page below it.</summary>
    public static void Stage(SKCanvas c, Tone t)
    {
        var area = new SKRect(0, 0, 720, 620);
        Draw(c, t, area, 360, 290);
        using var spot = Ink.Glow(360, 330, 360, SKColors.White.Fade(.75f), SKColors.White.Fade(.2f), SKColors.White.Fade(0));
        c.DrawRect(area, spot);
        using var melt = Ink.Down(area with { Top = 530 }, SKColors.White, SKColors.Transparent);
        melt.BlendMode = SKBlendMode.DstIn;
        c.DrawRect(area with { Top = 530 }, melt);
    }

    /// <summary>Round platform that a hero stands on.</summary>
    public static void Floor(SKCanvas c, Tone t)
    {
        // A wider shadow would end at the sprite's edge.
        using var foot = Shape.Oval(0, 14, 168, 42);
        c.Drop(foot, 6, .5f);
        c.Toy(foot, t with { Light = t.Shade, Base = t.Deep, Shade = t.Deep }, 3.4f, 8);
        c.Toy(Shape.Oval(0, 0, 168, 42), t, 3.4f, 10);
        c.Rim(Shape.Oval(0, 0, 138, 32), t.Light.Fade(.8f), 4);
        c.Rim(Shape.Oval(0, 0, 124, 28), SKColors.White.Fade(.35f), 2);
    }

    public static void Draw(SKCanvas c, Tone t, SKRect area, float sunX, float sunY)
    {
        using (var ground = Ink.Down(area, Ink.Mix(t.Base, t.Shade, .25f), t.Base, Ink.Mix(t.Base, t.Light, .6f))) c.DrawRect(area, ground);
        for (int i = 0; i < 14; i++)
            c.At(sunX, sunY, 1, () =>
            {
                using var ray = Ink.Glow(0, 0, 1300, SKColors.White.Fade(.2f), SKColors.White.Fade(0));
                c.DrawPath(Shape.Round(1, (0, 0), (-90, 1300), (90, 1300)), ray);
            }, i * 25.7f + 6);
        var marks = Enum.GetValues<Element>();
        for (int row = 0; row * 92 < area.Height + 60; row++)
            for (int column = 0; column < 7; column++)
            {
                using var mark = Blocks.Mark(marks[(row * 2 + column) % 5]);
                c.At(column * 118 + row % 2 * 59, row * 92 + 20, 1.15f, () => c.Flat(mark, SKColors.White.Fade(.13f)), (row + column) % 2 == 0 ? 14 : -14);
            }
        using var low = Ink.Glow(sunX, sunY, MathF.Max(area.Width, area.Height) * 1.1f, t.Deep.Fade(0), t.Deep.Fade(0), t.Deep.Fade(.38f));
        c.DrawRect(area, low);
    }
}
