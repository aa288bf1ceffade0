using System.Numerics;
using SkiaSharp;

namespace QvEngine.Drawing.Memory;

/// <summary>
/// A texture's pixels at hand for drawing in memory, with copies of half, a quarter ... of the size for what is drawn small. Of a packed
/// picture only the tiles are there that were drawn, and only in the size in which they were: a page that shows one icon does not unpack all
/// icons of the game, and most of what is seen is painted twice as fine as the usual window.
/// </summary>
internal sealed unsafe class TexturePixels : IDisposable
{
    private const int MaxLevels = 5;

    /// <summary>In doubt the larger copy is taken: one that has to be enlarged blurs faces and thin outlines.</summary>
    private const float Sharpening = 0.3f;

    /// <summary>From so many of its pixels for one of the target on, a picture is drawn from a smaller copy.</summary>
    public static readonly float EnoughToHalve = MathF.Pow(2, 0.5f + Sharpening);

    private readonly SKImage _image;
    private readonly PackedPicture? _packed;
    private readonly TextureLevel[] _levels = new TextureLevel[MaxLevels];
    private readonly SKImage?[] _copies = new SKImage?[MaxLevels];
    private readonly int _levelCount;

    /// <summary>For each tile of a packed picture a bit for each level that it has, and for each that was asked for.</summary>
    private readonly byte[] _ready = [];
    private readonly byte[] _wanted = [];

    /// <summary>For each row of tiles the levels that take memory.</summary>
    private readonly int[] _touchedRows = [];
    private long _tileBytes;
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

        _levelCount = hasSmallerCopies ? CountLevels(image.Width, image.Height) : 1;
    }

    public TexturePixels(PackedPicture packed)
    {
        _packed = packed;
        _levelCount = CountLevels(packed.Width, packed.Height);
        (_ready, _wanted, _touchedRows) = (new byte[packed.Columns * packed.Rows], new byte[packed.Columns * packed.Rows], new int[packed.Rows]);
        _levels[0] = AllocateEmpty(packed.Width, packed.Height);
        IsCopied = true;

        // Effects draw from it, after the tiles were read that they need.
        _image = ToImage(_levels[0]);
    }

    /// <summary>A picture that nobody released, such as a download that was shown once.</summary>
    ~TexturePixels() => Free();

    /// <summary>The whole picture in its full size.</summary>
    public SKImage Image => _image;

    public bool IsPacked => _packed is not null;

    /// <summary>What the copies take, the picture itself not counted unless it is a packed one.</summary>
    public long Bytes
    {
        get
        {
            if (IsPacked) return Interlocked.Read(ref _tileBytes);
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
        for (; _made <= level; _made++)
        {
            _levels[_made] = IsPacked ? AllocateEmpty(PackedPicture.Scaled(Image.Width, _made), PackedPicture.Scaled(Image.Height, _made)) : Halve(_levels[_made - 1]);
            _copies[_made] = ToImage(_levels[_made]);
        }

        return level;
    }

    public TextureLevel Level(int level) => _levels[level];

    /// <summary>A smaller copy, for effects to draw from.</summary>
    public SKImage ImageOf(int level) => _copies[level]!;

    /// <summary>Says which part of the picture is about to be drawn, in its full size. What is not there yet is added to the tiles that have to be read before.</summary>
    public void Need(Vector2 from, Vector2 to, int level, List<(TexturePixels Pixels, int Tile)> missing)
    {
        if (_packed is null) return;

        // Smooth scaling looks at the neighbours, too.
        int rim = 2 << level;
        int left = TileAt(from.X - rim, PackedPicture.TileWidth, _packed.Columns), right = TileAt(to.X + rim, PackedPicture.TileWidth, _packed.Columns);
        int top = TileAt(from.Y - rim, PackedPicture.TileHeight, _packed.Rows), bottom = TileAt(to.Y + rim, PackedPicture.TileHeight, _packed.Rows);
        for (int y = top; y <= bottom; y++)
            for (int x = left; x <= right; x++)
            {
                int tile = (y * _packed.Columns) + x;
                if ((_wanted[tile] >> level & 1) != 0) continue;
                if (_wanted[tile] == _ready[tile]) missing.Add((this, tile));
                _wanted[tile] |= (byte)(1 << level);
            }
    }

    /// <summary>Reads a tile that <see cref="Need"/> has named. On any thread, but only on one for each tile.</summary>
    public void ReadTile(int tile)
    {
        int row = tile / _packed!.Columns;
        for (int level = 0; level < _made; level++)
        {
            if (((_wanted[tile] & ~_ready[tile]) >> level & 1) == 0) continue;
            _packed.ReadTile(tile, _levels[level], level);

            // The system gives memory in pages that are longer than a row: a tile takes what lies beside it, too.
            if ((Interlocked.Or(ref _touchedRows[row], 1 << level) >> level & 1) == 0)
                Interlocked.Add(ref _tileBytes, (long)sizeof(uint) * _levels[level].Stride * (PackedPicture.TileHeight >> level));
        }

        _ready[tile] = _wanted[tile];
    }

    public void Dispose()
    {
        if (IsPacked) _image.Dispose();
        foreach (var copy in _copies) copy?.Dispose();
        Free();
        GC.SuppressFinalize(this);
    }

    private static int CountLevels(int width, int height) => Math.Min(MaxLevels, (int)Math.Log2(Math.Min(width, height)) + 1);

    private static SKImage ToImage(in TextureLevel level)
    {
        using var pixmap = new SKPixmap(new SKImageInfo(level.Width, level.Height, SKColorType.Bgra8888, SKAlphaType.Premul), (nint)level.Pixels, level.Stride * sizeof(uint));
        return SKImage.FromPixels(pixmap);
    }

    private static int Half(int length) => Math.Max(1, length / 2);

    private static int TileAt(float texel, int tileLength, int count) => (int)Math.Clamp(texel / tileLength, 0, count - 1);

    private static TextureLevel Allocate(int width, int height)
    {
        int stride = TextureLevel.StrideFor(width);
        return new TextureLevel(PixelMemory.Allocate(stride, height), width, height, stride);
    }

    private static TextureLevel AllocateEmpty(int width, int height)
    {
        int stride = TextureLevel.StrideFor(width);
        return new TextureLevel(PixelMemory.AllocateEmpty(stride, height), width, height, stride);
    }

    private static TextureLevel Halve(TextureLevel from)
    {
        var to = Allocate(Half(from.Width), Half(from.Height));
        Parallel.For(0, to.Height, y => HalveRow(from, to, y));
        return to;
    }

    private static void HalveRow(in TextureLevel from, in TextureLevel to, int y)
    {
        int right = from.Width > 1 ? 1 : 0, below = from.Height > 1 ? from.Stride : 0;
        uint* source = from.Pixels + ((long)y * 2 * from.Stride), target = to.Pixels + ((long)y * to.Stride);
        for (int x = 0; x < to.Width; x++, source += 2) target[x] = Premultiplied.Mean(source[0], source[right], source[below], source[below + right]);
    }

    private void Free()
    {
        for (int i = IsCopied ? 0 : 1; i < _made; i++) PixelMemory.Free(_levels[i].Pixels);
        _made = 0;
        GC.KeepAlive(_image);
    }
}
