using System.Globalization;
using ContentBuilder.Art;
using ContentBuilder.Figures.Moves;
using SkiaSharp;

namespace ContentBuilder.Figures;

/// <summary>Pictures for whoever draws figures: all of them as they stand, or one animation moment by moment.</summary>
internal static class FigureSheet
{
    private const int Columns = 6;

    /// <summary>Writes "figures.png".</summary>
    /// <param name="folder">Where to.</param>
    /// <param name="book">The movements.</param>
    /// <param name="wanted">Words that the names must hold one of; none: all figures. One that names an animation shows its course, in "NAME.png".</param>
    public static void Save(string folder, MoveBook book, string[] wanted)
    {
        Directory.CreateDirectory(folder);
        string[] animations = [.. wanted.Where(static word => word[0] == '+').Select(static word => word[1..])];
        string[] words = [.. wanted.Where(static word => word[0] != '+')];
        // Illustrations are too large for this sheet, and have one of their own.
        var figures = FigureBook.All.Where(static figure => !figure.Path.Contains("/illust/", StringComparison.Ordinal))
            .Where(figure => words.Length == 0 || words.Any(word => figure.Path.Contains(word, StringComparison.OrdinalIgnoreCase))).ToArray();
        var pictures = new FigurePicture[figures.Length];
        Parallel.For(0, figures.Length, i => pictures[i] = new FigurePicture(figures[i].Build(), 3, book));
        if (animations.Length == 0) SaveAll(Path.Combine(folder, "figures.png"), figures, pictures);
        for (int i = 0; i < figures.Length && animations.Length > 0; i++) SaveCourse(Path.Combine(folder, figures[i].Name + ".png"), pictures[i], animations);
        foreach (var picture in pictures) picture.Dispose();
    }

    private static void SaveAll(string file, Figure[] figures, FigurePicture[] pictures)
    {
        const int Width = 300, Height = 330;
        int columns = Math.Min(Columns, figures.Length), rows = (figures.Length + columns - 1) / columns;
        using var surface = SKSurface.Create(new SKImageInfo(columns * Width, rows * Height));
        var c = surface.Canvas;
        c.Clear(SKColor.Parse("#A9DE6C"));
        for (int i = 0; i < pictures.Length; i++)
        {
            int place = i;
            c.At(((i % columns) + .5f) * Width, ((i / columns) + 1) * Height - 40, 1.15f / pictures[place].Grow, () => pictures[place].Draw(c, "idle", 0));
            c.Title(figures[i].Name.Replace("_SkeletonData", "", StringComparison.Ordinal), ((i % columns) + .5f) * Width, (((i / columns) + 1) * Height) - 16, 13, SKColors.White, Palette.Ink);
        }

        Save(surface, file);
    }

    private static void SaveCourse(string file, FigurePicture picture, string[] animations)
    {
        const int Moments = 16, Width = 230, Height = 250;
        using var surface = SKSurface.Create(new SKImageInfo(Moments * Width, animations.Length * Height));
        var c = surface.Canvas;
        c.Clear(SKColor.Parse("#A9DE6C"));
        for (int row = 0; row < animations.Length; row++)
        {
            float length = picture.Data.Find(animations[row])?.Length ?? 0;
            for (int i = 0; i < Moments; i++)
            {
                float time = length * i / (Moments - 1);
                string animation = animations[row];
                c.At((i + .34f) * Width, ((row + 1) * Height) - 24, .68f / picture.Grow, () => picture.Draw(c, animation, time));
                c.Title(string.Create(CultureInfo.InvariantCulture, $"{animation} {time:0.00}"), (i + .5f) * Width, ((row + 1) * Height) - 8, 12, SKColors.White, Palette.Ink);
            }
        }

        Save(surface, file);
    }

    private static void Save(SKSurface surface, string file)
    {
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, data.ToArray());
    }
}
