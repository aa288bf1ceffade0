using System.Buffers;
using System.IO.Compression;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using QvEngine.Drawing.Memory;
using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>
/// The form in which the content package keeps pictures: small, and unpacked by all cores at once. A picture is cut into tiles. Each holds its
/// colours as a JPEG file without thinned-out colour, as if nothing were transparent, and its opacity without loss: every row as the difference
/// from the one above, deflated. The file begins with a mark, width and height; then come the lengths of the colours and of the opacity of each
/// tile, row by row, and then their bytes in the same order.
/// </summary>
internal sealed unsafe class PackedPicture
{
    public const string Ending = ".pic";

    /// <summary>Multiples of 8, so that a JPEG's squares do not show where two tiles meet, and of 16 for the smaller copies.</summary>
    public const int TileWidth = 512, TileHeight = 256;

    private const int Mark = 0x32434950;
    private const int SmallestCodedLevel = 3;
    private const int HeadLength = 3 * sizeof(int), EntryLength = 2 * sizeof(int);

    private readonly SKData _data;
    private readonly long[] _starts;

    private PackedPicture(SKData data, int width, int height)
    {
        (_data, Width, Height) = (data, width, height);
        _starts = new long[Columns * Rows];
    }

    public int Width { get; }

    public int Height { get; }

    public int Columns => (Width + TileWidth - 1) / TileWidth;

    public int Rows => (Height + TileHeight - 1) / TileHeight;

    /// <summary>The beginning of a file.</summary>
    public static byte[] Head(int width, int height, IEnumerable<(byte[] Colors, byte[] Opacity)> tiles)
    {
        int[] head = [Mark, width, height, .. tiles.SelectMany(static tile => (int[])[tile.Colors.Length, tile.Opacity.Length])];
        return [.. MemoryMarshal.AsBytes<int>(head)];
    }

    /// <summary>The size of the picture that begins so, if that is a packed one.</summary>
    public static bool TryReadSize(ReadOnlySpan<byte> head, out int width, out int height)
    {
        (width, height) = (0, 0);
        if (head.Length < HeadLength || MemoryMarshal.Cast<byte, int>(head[..HeadLength]) is not [Mark, var wide, var high]) return false;
        (width, height) = (wide, high);
        return width is > 0 and <= ushort.MaxValue && height is > 0 and <= ushort.MaxValue;
    }

    /// <summary>Whether the picture has no hole and no soft edge.</summary>
    public static bool IsOpaque(SKData data)
    {
        if (Open(data) is not { } picture) return false;
        for (int i = 0; i < picture._starts.Length; i++)
            if (picture.Lengths(i) is (0, _) or (_, > 0)) return false;
        return true;
    }

    /// <summary>Null: it is damaged, or no packed picture. The data must live as long as this.</summary>
    public static PackedPicture? Open(SKData data)
    {
        var bytes = data.AsSpan();
        if (!TryReadSize(bytes, out int width, out int height)) return null;
        var picture = new PackedPicture(data, width, height);
        var starts = picture._starts;
        long at = HeadLength + ((long)starts.Length * EntryLength);
        if (bytes.Length < at) return null;
        for (int i = 0; i < starts.Length; i++)
        {
            var (colors, opacity) = picture.Lengths(i);
            starts[i] = at;
            at += (long)colors + opacity;
            if (colors < 0 || opacity < 0 || at > bytes.Length) return null;
        }

        return picture;
    }

    /// <summary>Unpacks the whole picture, or a copy that is half as large for each <paramref name="level"/>.</summary>
    public SKImage ReadAll(int level = 0)
    {
        int width = Scaled(Width, level), height = Scaled(Height, level), stride = TextureLevel.StrideFor(width);
        uint* pixels = PixelMemory.AllocateEmpty(stride, height);
        Parallel.For(0, _starts.Length, i => ReadTile(i, new TextureLevel(pixels, width, height, stride), level));
        using var pixmap = new SKPixmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul), (nint)pixels, stride * sizeof(uint));
        return SKImage.FromPixels(pixmap, static (address, _) => PixelMemory.Free((void*)address), null);
    }

    /// <summary>The length of a copy that was halved so many times. A last pixel that only part of the picture reaches counts.</summary>
    public static int Scaled(int length, int level) => (length + (1 << level) - 1) >> level;

    /// <summary>
    /// Unpacks one tile to its place in a picture that was empty, or in a copy that is half as large for each <paramref name="level"/>: a small copy
    /// takes much less work than the whole size. Of a damaged tile nothing is seen. May run on any thread.
    /// </summary>
    public void ReadTile(int number, in TextureLevel picture, int level)
    {
        var (colors, opacity) = Lengths(number);
        if (colors == 0) return;
        int left = number % Columns * TileWidth, top = number / Columns * TileHeight;
        int width = Math.Min(TileWidth, Width - left), height = Math.Min(TileHeight, Height - top);
        var tile = new TextureLevel(picture.Pixels + ((long)(top >> level) * picture.Stride) + (left >> level), Scaled(width, level), Scaled(height, level), picture.Stride);
        byte* from = (byte*)_data.Data + _starts[number];
        if (!ReadColors(from, colors, tile, level) || (opacity > 0 && !TryCutOut(from + colors, opacity, width, height, tile, level)))
            for (int y = 0; y < tile.Height; y++) new Span<uint>(tile.Pixels + ((long)y * tile.Stride), tile.Width).Clear();
    }

    /// <returns>False: the opacity is damaged.</returns>
    private static bool TryCutOut(byte* from, int length, int width, int height, in TextureLevel tile, int level)
    {
        try
        {
            CutOut(from, length, width, height, tile, level);
            return true;
        }
        catch (InvalidDataException)
        {
            return false;
        }
    }

    private static bool ReadColors(byte* from, int length, in TextureLevel tile, int level)
    {
        using var data = SKData.Create((nint)from, length);
        using var codec = SKCodec.Create(data);
        if (codec is null) return false;
        var info = new SKImageInfo(tile.Width, tile.Height, SKColorType.Bgra8888, SKAlphaType.Opaque);
        if (level <= SmallestCodedLevel) return codec.GetPixels(info, (nint)tile.Pixels, tile.Stride * sizeof(uint), SKCodecOptions.Default) == SKCodecResult.Success;

        // A JPEG file gives copies of up to an eighth.
        var size = codec.GetScaledDimensions(1f / (1 << SmallestCodedLevel));
        uint[] larger = ArrayPool<uint>.Shared.Rent(size.Width * size.Height);
        bool isRead;
        fixed (uint* pixels = larger)
        {
            isRead = codec.GetPixels(info.WithSize(size), (nint)pixels, size.Width * sizeof(uint), SKCodecOptions.Default) == SKCodecResult.Success;
            for (int y = 0; isRead && y < tile.Height; y++)
                for (int x = 0; x < tile.Width; x++)
                {
                    int right = Math.Min((x * 2) + 1, size.Width - 1), below = Math.Min((y * 2) + 1, size.Height - 1);
                    tile.Pixels[((long)y * tile.Stride) + x] = Premultiplied.Mean(
                        pixels[(y * 2 * size.Width) + (x * 2)], pixels[(y * 2 * size.Width) + right], pixels[(below * size.Width) + (x * 2)], pixels[(below * size.Width) + right]);
                }
        }

        ArrayPool<uint>.Shared.Return(larger);
        return isRead;
    }

    private static void CutOut(byte* from, int length, int width, int height, in TextureLevel tile, int level)
    {
        using var packed = new UnmanagedMemoryStream(from, length);
        using var rows = new ZLibStream(packed, CompressionMode.Decompress);
        byte[] row = ArrayPool<byte>.Shared.Rent(TileWidth), change = ArrayPool<byte>.Shared.Rent(TileWidth);
        row.AsSpan().Clear();
        Span<ushort> sums = stackalloc ushort[TileWidth];
        for (int y = 0; y < height; y++)
        {
            if (rows.ReadAtLeast(change.AsSpan(0, width), width, throwOnEndOfStream: false) < width) break;
            Change(row, change);
            if (level == 0)
            {
                CutOut(tile.Pixels + ((long)y * tile.Stride), row.AsSpan(0, width));
                continue;
            }

            AddTo(sums, row);
            int below = (y + 1) & ((1 << level) - 1);
            if (below != 0 && y + 1 < height) continue;
            ToMeans(sums, width, below == 0 ? 1 << level : below, level, change);
            CutOut(tile.Pixels + ((long)(y >> level) * tile.Stride), change.AsSpan(0, tile.Width));
            sums.Clear();
        }

        ArrayPool<byte>.Shared.Return(row);
        ArrayPool<byte>.Shared.Return(change);
    }

    // Vectors of a fixed length are compiled ahead. With those as long as the processor allows, the first pictures of a game would wait for the compiler.
    private static void Change(byte[] row, byte[] change)
    {
        ref byte first = ref MemoryMarshal.GetArrayDataReference(row), firstChange = ref MemoryMarshal.GetArrayDataReference(change);
        for (nuint x = 0; x < TileWidth; x += (nuint)Vector128<byte>.Count)
            (Vector128.LoadUnsafe(ref first, x) + Vector128.LoadUnsafe(ref firstChange, x)).StoreUnsafe(ref first, x);
    }

    private static void AddTo(Span<ushort> sums, byte[] row)
    {
        ref byte first = ref MemoryMarshal.GetArrayDataReference(row);
        ref ushort sum = ref MemoryMarshal.GetReference(sums);
        for (nuint x = 0; x < TileWidth; x += (nuint)Vector128<byte>.Count)
        {
            var sixteen = Vector128.LoadUnsafe(ref first, x);
            nuint second = x + (nuint)Vector128<ushort>.Count;
            (Vector128.LoadUnsafe(ref sum, x) + Vector128.WidenLower(sixteen)).StoreUnsafe(ref sum, x);
            (Vector128.LoadUnsafe(ref sum, second) + Vector128.WidenUpper(sixteen)).StoreUnsafe(ref sum, second);
        }
    }

    /// <summary>The opacity of each pixel of a smaller copy, from sums of so many rows.</summary>
    private static void ToMeans(ReadOnlySpan<ushort> sums, int width, int rows, int level, Span<byte> means)
    {
        for (int x = 0, at = 0; x < width; at++)
        {
            int sum = 0, first = x;
            for (int end = Math.Min(x + (1 << level), width); x < end; x++) sum += sums[x];
            int count = rows * (x - first);
            means[at] = (byte)((sum + (count / 2)) / count);
        }
    }

    private static void CutOut(uint* pixels, ReadOnlySpan<byte> opacity)
    {
        int x = 0;
        while (x < opacity.Length)
        {
            // Nearly always eight neighbours are all there, or all are not.
            if (x + sizeof(ulong) <= opacity.Length && MemoryMarshal.Read<ulong>(opacity[x..]) is var eight and (0 or ulong.MaxValue))
            {
                if (eight == 0) new Span<uint>(pixels + x, sizeof(ulong)).Clear();
                x += sizeof(ulong);
                continue;
            }

            for (int end = Math.Min(x + sizeof(ulong), opacity.Length); x < end; x++) pixels[x] = Premultiplied.Scale(pixels[x], opacity[x]);
        }
    }

    private (int Colors, int Opacity) Lengths(int tile)
    {
        var entry = MemoryMarshal.Cast<byte, int>(_data.AsSpan().Slice(HeadLength + (tile * EntryLength), EntryLength));
        return (entry[0], entry[1]);
    }
}
