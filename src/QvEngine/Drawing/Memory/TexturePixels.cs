using System.Numerics;
using SkiaSharp;

namespace QvEngine.Drawing.Memory;

/// <summary>
/// A texture's pixels at hand for drawing in memory, with copies of half, a quarter ... of the size for what is drawn small. Of a packed
/// picture only the tiles are there that were drawn: a page that shows one icon does not unpack all icons of the game.
/// </summary>
internal sealed unsafe class TexturePixels : IDisposable
{
    private const int MaxLevels = 5;

    /// <summary>In doubt the larger copy is taken: one that has to be enlarged blurs faces and thin outlines.</summary>
    private const float Sharpening = 0.3f;

    private readonly SKImage _image;
    private readonly PackedPicture? _packed;
    private readonly TextureLevel[] _levels = new TextureLevel[MaxLevels];
    private readonly int _levelCount;

    /// <summary>For each tile of a packed picture how many levels it has, and how many were asked for.</summary>
    private readonly byte[] _ready = [];
    private readonly byte[] _wanted = [];
    private readonly bool[] _touchedRows = [];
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
        (_ready, _wanted, _touchedRows) = (new byte[packed.Columns * packed.Rows], new byte[packed.Columns * packed.Rows], new bool[packed.Rows]);
        _levels[0] = AllocateEmpty(packed.Width, packed.Height);
        IsCopied = true;

        // Effects draw from it, after the tiles were read that they need.
        using var pixmap = new SKPixmap(new SKImageInfo(packed.Width, packed.Height, SKColorType.Bgra8888, SKAlphaType.Premul), (nint)_levels[0].Pixels, _levels[0].Stride * sizeof(uint));
        _image = SKImage.FromPixels(pixmap);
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
        for (; _made <= level; _made++) _levels[_made] = IsPacked ? AllocateEmpty(Half(_levels[_made - 1].Width), Half(_levels[_made - 1].Height)) : Halve(_levels[_made - 1]);
        return level;
    }

    public TextureLevel Level(int level) => _levels[level];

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
                if (_wanted[tile] > level) continue;
                if (_wanted[tile] == _ready[tile]) missing.Add((this, tile));
                _wanted[tile] = (byte)(level + 1);
            }
    }

    /// <summary>Reads a tile that <see cref="Need"/> has named. On any thread, but only on one for each tile.</summary>
    public void ReadTile(int tile)
    {
        if (_ready[tile] == 0) _packed!.ReadTile(tile, _levels[0]);
        int left = tile % _packed!.Columns * PackedPicture.TileWidth, top = tile / _packed.Columns * PackedPicture.TileHeight;
        for (int level = _ready[tile]; level < _wanted[tile]; level++)
        {
            var to = _levels[level];
            int right = Math.Min((left + PackedPicture.TileWidth) >> level, to.Width), bottom = Math.Min((top + PackedPicture.TileHeight) >> level, to.Height);
            for (int y = top >> level; level > 0 && y < bottom; y++) HalveRow(_levels[level - 1], to, y, left >> level, right);

            // The system gives memory in pages that are longer than a row: a tile takes what lies beside it, too.
            if (level > 0) Interlocked.Add(ref _tileBytes, (long)sizeof(uint) * Math.Max(0, right - (left >> level)) * Math.Max(0, bottom - (top >> level)));
            else if (!Interlocked.Exchange(ref _touchedRows[tile / _packed.Columns], true)) Interlocked.Add(ref _tileBytes, (long)sizeof(uint) * to.Stride * (bottom - top));
        }

        _ready[tile] = _wanted[tile];
    }

    public void Dispose()
    {
        if (IsPacked) _image.Dispose();
        Free();
        GC.SuppressFinalize(this);
    }

    private static int CountLevels(int width, int height) => Math.Min(MaxLevels, (int)Math.Log2(Math.Min(width, height)) + 1);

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
        Parallel.For(0, to.Height, y => HalveRow(from, to, y, 0, to.Width));
        return to;
    }

    private static void HalveRow(in TextureLevel from, in TextureLevel to, int y, int left, int end)
    {
        int right = from.Width > 1 ? 1 : 0, below = from.Height > 1 ? from.Stride : 0;
        uint* source = from.Pixels + ((long)y * 2 * from.Stride) + (left * 2), target = to.Pixels + ((long)y * to.Stride);
        for (int x = left; x < end; x++, source += 2)
        {
            uint a = source[0], b = source[right], c = source[below], d = source[below + right];
            uint even = (a & 0xFF00FF) + (b & 0xFF00FF) + (c & 0xFF00FF) + (d & 0xFF00FF) + 0x20002;
            uint odd = ((a >> 8) & 0xFF00FF) + ((b >> 8) & 0xFF00FF) + ((c >> 8) & 0xFF00FF) + ((d >> 8) & 0xFF00FF) + 0x20002;
            target[x] = ((even >> 2) & 0xFF00FF) | ((odd << 6) & 0xFF00FF00);
        }
    }

    private void Free()
    {
        for (int i = IsCopied ? 0 : 1; i < _made; i++) PixelMemory.Free(_levels[i].Pixels);
        _made = 0;
        GC.KeepAlive(_image);
    }
}
