using ContentBuilder.Art;
using ContentBuilder.Board;
using ContentBuilder.Icons;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Wilds;

/// <summary>Pictures of the islands' guides: the block that is found nowhere else, and what becomes of it in three turns.</summary>
internal static class IsleGuides
{
    private const float Width = 540, Height = 420, Ground = 268;

    public static readonly Picture[] All =
    [
        new("guide_isle_berries", Width, Height, static c => Paint(c, Isles.Kite, Berries)),
        new("guide_isle_clowns", Width, Height, static c => Paint(c, Isles.Bellflower, Clowns)),
    ];

    private static void Paint(SKCanvas c, Action<SKCanvas> isle, Action<SKCanvas> story)
    {
        c.Inside(new SKRect(0, 0, Width, Height), () => c.At(-90, -40, 1, () => Isles.Sky(c, false)));
        c.At(Width / 2, 150, .5f, () => isle(c));
        using (var panel = Shape.Box(22, Ground - 26, Width - 44, 156, 34)) c.Toy(panel, Palette.Cream, 4, 10);
        story(c);
    }

    /// <summary>Fresh, tired, spoilt.</summary>
    private static void Berries(SKCanvas c)
    {
        for (int i = 0; i < 3; i++) Turn(c, i, () => ThemeBlocks.Berry(c, Element.Red, i));
        c.At(132, 322, .46f, () => IconBook.Paint(c, "heart"), -8);
        c.At(488, 322, .5f, () => IconBook.Paint(c, "storm"), 8);
    }

    /// <summary>He laughs three times, and then somebody is cursed.</summary>
    private static void Clowns(SKCanvas c)
    {
        for (int i = 0; i < 3; i++) Turn(c, i, () => ThemeBlocks.Clown(c, Element.Purple));
        c.At(488, 322, .5f, () => IconBook.Paint(c, "storm"), 8);
    }

    private static void Turn(SKCanvas c, int number, Action block)
    {
        float x = 96 + (number * 174), y = Ground + 46;
        c.At(x, y, 1.04f, block);
        if (number < 2) c.Toy(Shape.Round(5, (x + 68, y - 16), (x + 104, y), (x + 68, y + 16)), Palette.Gold, 3, 5);
    }
}
