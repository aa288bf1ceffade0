using System.Security.Cryptography;
using System.Text;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>Paints an atlas and writes its pages and its index.</summary>
internal static class AtlasWriter
{
    /// <summary>So many neighbours may show the same figure.</summary>
    private const int Apart = 6;

    public static void Write(Atlas atlas, Output output)
    {
        var sprites = atlas.Sprites().ToArray();
        var cutouts = new Cutout[sprites.Length];
        // Whoever comes second to the same figure waits until it is painted.
        int[] order = [.. Enumerable.Range(0, sprites.Length).OrderBy(static i => i % Apart)];
        Cores.Share(order.Length, i => cutouts[order[i]] = Cutout.Paint(sprites[order[i]]));

        // Some names show the same picture in different places; it is stored once.
        var twins = cutouts.GroupBy(Content).ToArray();
        var pages = AtlasPacker.Pack(twins.Select(static twin => twin.First()));
        var names = twins.ToDictionary(static twin => twin.First());
        var index = new StringBuilder($"atlas 1 {Atlas.Density}\n");
        for (int i = 0; i < pages.Count; i++)
            foreach (var (cutout, place) in pages[i].Sprites.OrderBy(sprite => sprite.Cutout.Sprite.Name, StringComparer.Ordinal))
                foreach (var twin in names[cutout])
                    index.AppendJoin('\t', Describe(twin, i, place)).Append('\n');
        for (int i = 0; i < pages.Count; i++)
        {
            using var page = Join(pages[i]);
            using var pixels = page.PeekPixels();
            output.Write($"atlas/{atlas.Name}{(i == 0 ? "" : $"_{i}")}", pixels);
        }

        output.Write($"atlas/{atlas.Name}.txt", index.ToString());
        foreach (var cutout in cutouts) cutout.Dispose();
    }

    private static string Content(Cutout cutout) => $"{cutout.Visible} {cutout.Size} {Convert.ToHexString(SHA256.HashData(cutout.Bitmap.GetPixelSpan()))}";

    private static object[] Describe(Cutout cutout, int page, SKPointI place)
    {
        var (sprite, visible) = (cutout.Sprite, cutout.Visible);
        var border = sprite.Border;
        return
        [
            sprite.Name, page, place.X, place.Y, visible.Width, visible.Height,
            cutout.Size.Width, cutout.Size.Height, visible.Left, visible.Top,
            border.Left * Atlas.Density, border.Top * Atlas.Density, border.Right * Atlas.Density, border.Bottom * Atlas.Density,
            sprite.Pivot.X, sprite.Pivot.Y,
        ];
    }

    /// <summary>Puts the cutouts of a page in their places.</summary>
    public static SKBitmap Join(AtlasPacker.Page page)
    {
        var bitmap = new SKBitmap(new SKImageInfo(page.Width, page.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        bitmap.Erase(SKColors.Transparent);
        foreach (var (cutout, place) in page.Sprites) Copy(cutout, bitmap, place);
        return bitmap;
    }

    /// <summary>Copies the cutout and repeats its outermost pixels into the padding.</summary>
    private static void Copy(Cutout cutout, SKBitmap target, SKPointI place)
    {
        const int Pad = AtlasPacker.Padding;
        var visible = cutout.Visible;
        var from = cutout.Bitmap.GetPixelSpan();
        var to = target.GetPixelSpan();
        for (int y = -Pad; y < visible.Height + Pad; y++)
        {
            var line = from.Slice(Math.Clamp(y, 0, visible.Height - 1) * cutout.Bitmap.RowBytes, visible.Width * 4);
            var place4 = to[((place.Y + y) * target.RowBytes + (place.X - Pad) * 4)..];
            for (int x = 0; x < Pad; x++)
            {
                line[..4].CopyTo(place4[(x * 4)..]);
                line[^4..].CopyTo(place4[((Pad + visible.Width + x) * 4)..]);
            }
            line.CopyTo(place4[(Pad * 4)..]);
        }
    }
}
