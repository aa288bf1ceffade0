using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>
/// A picture in memory that the renderer can draw from. Sprites of one texture go out in one batch. What still refers to a released
/// texture draws nothing.
/// </summary>
public sealed class Texture(string name, SKImage image) : IDisposable
{
    private readonly TexturePaints _paints = new();
    private SKImage? _image = image;
    private SKImage? _gpuImage;

    internal static Texture White { get; } = MakeWhite();

    public string Name { get; } = name;

    public int Width { get; } = image.Width;

    public int Height { get; } = image.Height;

    /// <summary>Whether the picture goes on beyond its edges. Only whole pictures can repeat, not the sprites of an atlas.</summary>
    public bool Repeats { get; init; }

    /// <summary>Whether smaller copies are made. Not for a picture that changes.</summary>
    internal bool HasSmallerCopies { get; init; } = true;

    public bool IsReleased => _image is null;

    public void Dispose()
    {
        _paints.Clear();
        _gpuImage?.Dispose();
        _image?.Dispose();
        (_image, _gpuImage) = (null, null);
    }

    /// <summary>The paint that draws this texture's triangles, kept from frame to frame.</summary>
    internal SKPaint Paint(GRContext? gpu, Effect? effect, bool hasLight) => _paints.Find(this, gpu is not null, effect, hasLight, ImageFor(gpu));

    private SKImage ImageFor(GRContext? gpu)
    {
        var image = _image ?? throw new ObjectDisposedException(Name);
        if (gpu is null || !HasSmallerCopies) return image;
        if (_gpuImage is not null) return _gpuImage;

        // Smaller copies keep pictures smooth that are drawn at a fraction of their size.
        _gpuImage = image.ToTextureImage(gpu, mipmapped: true, budgeted: false);
        return _gpuImage ?? image;
    }

    private static Texture MakeWhite()
    {
        using var bitmap = new SKBitmap(8, 8);
        bitmap.Erase(SKColors.White);
        return new Texture("white", SKImage.FromBitmap(bitmap));
    }
}
