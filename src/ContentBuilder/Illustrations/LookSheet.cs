using ContentBuilder.Art;
using ContentBuilder.Figures;
using ContentBuilder.Figures.Heroes;
using ContentBuilder.Figures.Portraits;
using SkiaSharp;

namespace ContentBuilder.Illustrations;

/// <summary>"looks.png": every hero as card, figure, large picture and skill band side by side, and awakened, to see whether they are one person.</summary>
internal static class LookSheet
{
    private const int Width = 2100, Row = 440;

    /// <param name="folder">Where to.</param>
    /// <param name="wanted">Names of heroes; none: all.</param>
    public static void Save(string folder, string[] wanted)
    {
        Directory.CreateDirectory(folder);
        Hero[] heroes = [.. Roster.All.Where(hero => wanted.Length == 0 || wanted.Contains(hero.Name, StringComparer.OrdinalIgnoreCase))];
        var rows = new SKImage[heroes.Length];
        Parallel.For(0, heroes.Length, i => rows[i] = Paint(heroes[i]));
        using var surface = SKSurface.Create(new SKImageInfo(Width, heroes.Length * Row));
        for (int i = 0; i < rows.Length; i++) surface.Canvas.DrawImage(rows[i], 0, i * Row, new SKSamplingOptions(SKFilterMode.Nearest));
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(Path.Combine(folder, "looks.png"), data.ToArray());
        foreach (var row in rows) row.Dispose();
    }

    private static SKImage Paint(Hero hero)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Row));
        var c = surface.Canvas;
        c.Clear(SKColor.Parse("#A9DE6C"));
        using (var sitting = new Sitting(HeroRig.Build(hero)))
            c.At(10, 20, 2.2f, () => Portrait.Large.Paint(c, sitting, Bust.Of(sitting), Palette.Of(hero.Element), hero.Stars));
        c.At(440, 400, 1.5f, () => Likeness.Whole(c, hero));
        Large(c, 580, Album.All.FirstOrDefault(picture => picture.Name == hero.Name && picture.Form == "normal"));
        if (Album.All.FirstOrDefault(picture => picture.Name == hero.Name && picture.CutIn is not null) is { } band)
        {
            // It melts at its upper edge, and would take the ground with it.
            c.SaveLayer();
            c.At(910, 20, .8f, () => CutInPainter.Paint(c, band));
            c.Restore();
        }

        if (Awakening.All.FirstOrDefault(awake => awake.Name == hero.Name) is { } awakened) c.At(1620, 400, 1.3f, () => Likeness.Whole(c, awakened));
        Large(c, 1770, Album.All.FirstOrDefault(picture => picture.Name == hero.Name && picture.Form == "awaken"));
        c.Title(hero.Name, 40, 424, 24, SKColors.White, Palette.Ink);
        return surface.Snapshot();
    }

    private static void Large(SKCanvas c, float x, Illustration? picture)
    {
        const float Scale = .53f;
        if (picture is not null) c.At(x + (Illustration.Anchor.X * Scale), 4 + (Illustration.Anchor.Y * Scale), Scale, () => Stage.Set(picture).Paint(c));
    }
}
