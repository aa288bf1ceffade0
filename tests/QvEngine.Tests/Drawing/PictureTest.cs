using QvEngine.Drawing;
using QvValues;
using SkiaSharp;

namespace QvEngine.Tests.Drawing;

/// <summary>Looks at single points of the drawn screen.</summary>
public abstract class PictureTest : EngineTest
{
    /// <summary>A texture of 64 x 64 pixels: red, green above, blue, white below.</summary>
    protected static Texture Quarters { get; } = MakeQuarters();

    protected static Sprite Whole { get; } = new("quarters", Quarters) { Source = new Rect(0, 0, 64, 64), FullSize = new(64) };

    protected static Image Add(string name, float x, float y, float width, float height, GameObject? parent = null)
    {
        var image = new GameObject(name, parent).Add<Image>();
        image.Sprite = Whole;
        image.Transform.Size = new(width, height);
        image.Transform.AnchoredPosition = new(x, y);
        return image;
    }

    /// <summary>The colours at some points of the screen, as "RRGGBB RRGGBB".</summary>
    protected static string Look(params (float X, float Y)[] points)
    {
        using var picture = Snapshot.Take();
        return string.Join(' ', points.Select(point =>
        {
            var pixel = new ScreenFit(picture.Width, picture.Height).ToPixel(new(point.X, point.Y));
            var color = picture.GetPixel((int)pixel.X, (int)pixel.Y);
            return $"{color.Red:X2}{color.Green:X2}{color.Blue:X2}";
        }));
    }

    private static Texture MakeQuarters()
    {
        using var surface = SKSurface.Create(new SKImageInfo(64, 64));
        SKColor[] colors = [SKColors.Red, SKColors.Lime, SKColors.Blue, SKColors.White];
        for (int i = 0; i < 4; i++)
        {
            using var paint = new SKPaint { Color = colors[i] };
            surface.Canvas.DrawRect(i % 2 * 32, i / 2 * 32, 32, 32, paint);
        }

        return new Texture("quarters", surface.Snapshot());
    }
}
