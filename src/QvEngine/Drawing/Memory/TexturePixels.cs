using SkiaSharp;

namespace QvEngine.Drawing.Memory;

/// <summary>A texture's pixels at hand for drawing in memory, with copies of half, a quarter ... of the size for what is drawn small.</summary>
internal sealed unsafe class TexturePixels : IDisposable
{
    private const int MaxLevels = 5;

    /// <summary>In doubt the larger copy is taken: one that has to be enlarged blurs faces and thin outlines.</summary>
    private const float Sharpening = 0.3f;

    private readonly SKImage _image;
    private readonly TextureLevel[] _levels = new TextureLevel[MaxLevels];
    private readonly int _levelCount;
    private int _made = 1;

    public TexturePixels(SKImage image, bool hasSmallerCopies)
    {
        _image = image;
        using var pixels = image.PeekPixels();
        if (pixels is { ColorType: SKColorType.Bgra8888, AlphaType: not SKAlphaType.Unpremul } && (!TextureLevel.IsBad(pixels.RowBytes) || !hasSmallerCopies))
        {
            _levels[0] = new TextureLevel((uint*)pixels.GetPixels(), image.Width, image.Height, pixels.RowBytes / sizeof(uint));
        }
        else
        {
            _levels[0] = Allocate(image.Width, image.Height);
            image.ReadPixels(new SKImageInfo(image.Width, image.Height, SKColorType.Bgra8888, SKAlphaType.Premul), (nint)_levels[0].Pixels, _levels[0].Stride * sizeof(uint), 0, 0);
            IsCopied = true;
        }

        _levelCount = hasSmallerCopies ? Math.Min(MaxLevels, (int)Math.Log2(Math.Min(image.Width, image.Height)) + 1) : 1;
    }

    /// <summary>A picture that nobody released, such as a download that was shown once.</summary>
    ~TexturePixels() => Free();

    /// <summary>What the copies take, the picture itself not counted.</summary>
    public long Bytes
    {
        get
        {
            long bytes = 0;
            for (int i = IsCopied ? 0 : 1; i < _made; i++) bytes += (long)_levels[i].Stride * _levels[i].Height * sizeof(uint);
            return bytes;
        }
    }

    private bool IsCopied { get; }

    /// <summary>The copy that is drawn at about its own size when the texture is drawn with so many of its pixels for one of the target.</summary>
    public int LevelFor(float texelsPerPixel)
    {
        int level = Math.Clamp((int)MathF.Round(MathF.Log2(MathF.Max(texelsPerPixel, 1)) - Sharpening), 0, _levelCount - 1);
        for (; _made <= level; _made++) _levels[_made] = Halve(_levels[_made - 1]);
        return level;
    }

    public TextureLevel Level(int level) => _levels[level];

    public void Dispose()
    {
        Free();
        GC.SuppressFinalize(this);
    }

    private void Free()
    {
        for (int i = IsCopied ? 0 : 1; i < _made; i++) PixelMemory.Free(_levels[i].Pixels);
        _made = 0;
        GC.KeepAlive(_image);
    }

    private static TextureLevel Allocate(int width, int height)
    {
        int stride = TextureLevel.StrideFor(width);
        return new TextureLevel(PixelMemory.Allocate(stride, height), width, height, stride);
    }

    private static TextureLevel Halve(TextureLevel from)
    {
        var to = Allocate(Math.Max(1, from.Width / 2), Math.Max(1, from.Height / 2));
        int right = from.Width > 1 ? 1 : 0, below = from.Height > 1 ? from.Stride : 0;
        Parallel.For(0, to.Height, y =>
        {
            uint* source = from.Pixels + ((long)y * 2 * from.Stride), target = to.Pixels + ((long)y * to.Stride);
            for (int x = 0; x < to.Width; x++, source += 2)
            {
                uint a = source[0], b = source[right], c = source[below], d = source[below + right];
                uint even = (a & 0xFF00FF) + (b & 0xFF00FF) + (c & 0xFF00FF) + (d & 0xFF00FF) + 0x20002;
                uint odd = ((a >> 8) & 0xFF00FF) + ((b >> 8) & 0xFF00FF) + ((c >> 8) & 0xFF00FF) + ((d >> 8) & 0xFF00FF) + 0x20002;
                target[x] = ((even >> 2) & 0xFF00FF) | ((odd << 6) & 0xFF00FF00);
            }
        });
        return to;
    }
}
