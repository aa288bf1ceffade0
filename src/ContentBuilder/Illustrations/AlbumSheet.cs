using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Illustrations;

/// <summary>Pictures for whoever paints illustrations: "NAME.png" and "cutin_NAME.png".</summary>
internal static class AlbumSheet
{
    /// <param name="folder">Where to.</param>
    /// <param name="wanted">Words that the names must hold one of; none: all.</param>
    public static void Save(string folder, string[] wanted)
    {
        Directory.CreateDirectory(folder);
        Parallel.ForEach(Album.All.Where(hero => wanted.Length == 0 || wanted.Any(word => hero.FileName.Contains(word, StringComparison.OrdinalIgnoreCase))), hero =>
        {
            Write(Path.Combine(folder, hero.FileName + ".png"), Illustration.Width, Illustration.Height, c => c.At(Illustration.Anchor.X, Illustration.Anchor.Y, 1, () => Stage.Set(hero).Paint(c)));
            if (hero is { CutIn: not null, Form: "normal" }) Write(Path.Combine(folder, $"cutin_{hero.FileName}.png"), CutIn.Width, CutIn.Height, c => CutInPainter.Paint(c, hero));
        });
    }

    private static void Write(string file, float width, float height, Action<SKCanvas> paint)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)width, (int)height));
        paint(surface.Canvas);
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, data.ToArray());
    }
}
