using SkiaSharp;

namespace ContentBuilder.Art;

/// <summary>How far what is painted reaches on a picture that is mostly empty.</summary>
internal static class Extent
{
    /// <param name="picture">Four bytes a pixel, of which the last one is the opacity.</param>
    /// <param name="faintest">What has no more opacity than this does not count.</param>
    /// <returns>The smallest box round all that counts; empty if nothing does.</returns>
    public static SKRectI Of(SKPixmap picture, int faintest)
    {
        var pixels = picture.GetPixelSpan();
        int left = picture.Width, top = picture.Height, right = 0, bottom = 0;
        for (int y = 0; y < picture.Height; y++)
        {
            // Untouched rows and margins are skipped many pixels at a time.
            var row = pixels.Slice(y * picture.RowBytes, picture.Width * 4);
            int from = row.IndexOfAnyExcept((byte)0) / 4, to = row.LastIndexOfAnyExcept((byte)0) / 4;
            while (from <= to && row[(from * 4) + 3] <= faintest) from++;
            if (from > to) continue;
            while (row[(to * 4) + 3] <= faintest) to--;
            (left, right, top, bottom) = (Math.Min(left, from), Math.Max(right, to + 1), Math.Min(top, y), y + 1);
        }

        return right == 0 ? SKRectI.Empty : new SKRectI(left, top, right, bottom);
    }
}
