using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>Shows all sprites of an atlas with their names, for whoever draws or looks for one.</summary>
internal static class ContactSheet
{
    private const int Side = 1400, Gap = 12, Caption = 16;

    public static void Save(Atlas atlas, string folder)
    {
        Directory.CreateDirectory(folder);
        var page = new List<(Sprite Sprite, float X, float Y)>();
        float x = Gap, y = Gap, row = 0;
        int number = 0;
        foreach (var sprite in atlas.Sprites())
        {
            float width = Math.Max(sprite.Width, 76);
            if (x + width + Gap > Side) (x, y, row) = (Gap, y + row + Caption + Gap, 0);
            if (y + sprite.Height + Caption > Side && page.Count > 0)
            {
                SavePage(atlas, page, Side, Path.Combine(folder, $"{atlas.Name}_{++number}.png"));
                page.Clear();
                (x, y, row) = (Gap, Gap, 0);
            }
            page.Add((sprite, x + (width - sprite.Width) / 2, y));
            x += width + Gap;
            row = Math.Max(row, sprite.Height);
        }
        SavePage(atlas, page, y + row + Caption + Gap, Path.Combine(folder, $"{atlas.Name}_{++number}.png"));
    }

    private static void SavePage(Atlas atlas, List<(Sprite Sprite, float X, float Y)> sprites, float height, string file)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Side, (int)height));
        var c = surface.Canvas;
        c.Clear(atlas.GroundColor);
        foreach (var (sprite, left, top) in sprites)
        {
            c.At(left, top, 1, () => sprite.Paint(c));
            c.Title(sprite.Name, left + sprite.Width / 2, top + sprite.Height + 7, 12, SKColors.White, Palette.Ink, 1.6f, maxWidth: Math.Max(sprite.Width, 76) + Gap);
        }
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, data.ToArray());
    }
}
