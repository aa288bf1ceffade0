using System.Buffers;
using System.IO.Compression;
using System.Numerics;
using System.Runtime.InteropServices;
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

    /// <summary>The size of the picture in a file, if that is a packed one.</summary>
    public static bool TryReadSize(string file, out int width, out int height)
    {
        (width, height) = (0, 0);
        Span<byte> head = stackalloc byte[HeadLength];
        try
        {
            using var handle = File.OpenHandle(file);
            return RandomAccess.Read(handle, head, 0) == HeadLength && TryReadSize(head, out width, out height);
        }
        catch (IOException)
        {
            return false;
        }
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

    /// <summary>Unpacks the whole picture.</summary>
    public SKImage ReadAll()
    {
        int stride = TextureLevel.StrideFor(Width);
        uint* pixels = PixelMemory.AllocateEmpty(stride, Height);
        Parallel.For(0, _starts.Length, i => ReadTile(i, new TextureLevel(pixels, Width, Height, stride)));
        using var pixmap = new SKPixmap(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul), (nint)pixels, stride * sizeof(uint));
        return SKImage.FromPixels(pixmap, static (address, _) => PixelMemory.Free((void*)address), null);
    }

    /// <summary>Unpacks one tile to its place in a picture that was empty. Of a damaged one nothing is seen. May run on any thread.</summary>
    public void ReadTile(int number, in TextureLevel picture)
    {
        var (colors, opacity) = Lengths(number);
        if (colors == 0) return;
        int left = number % Columns * TileWidth, top = number / Columns * TileHeight;
        var tile = new TextureLevel(picture.Pixels + ((long)top * picture.Stride) + left, Math.Min(TileWidth, Width - left), Math.Min(TileHeight, Height - top), picture.Stride);
        byte* from = (byte*)_data.Data + _starts[number];
        using var data = SKData.Create((nint)from, colors);
        using var codec = SKCodec.Create(data);
        var info = new SKImageInfo(tile.Width, tile.Height, SKColorType.Bgra8888, SKAlphaType.Opaque);
        if (codec is null || codec.GetPixels(info, (nint)tile.Pixels, tile.Stride * sizeof(uint), SKCodecOptions.Default) != SKCodecResult.Success)
            for (int y = 0; y < tile.Height; y++) new Span<uint>(tile.Pixels + ((long)y * tile.Stride), tile.Width).Clear();
        else if (opacity > 0) CutOut(from + colors, opacity, tile);
    }

    private static bool TryReadSize(ReadOnlySpan<byte> head, out int width, out int height)
    {
        (width, height) = (0, 0);
        if (head.Length < HeadLength || MemoryMarshal.Cast<byte, int>(head) is not [Mark, var wide, var high, ..]) return false;
        (width, height) = (wide, high);
        return width is > 0 and <= ushort.MaxValue && height is > 0 and <= ushort.MaxValue;
    }

    private static void CutOut(byte* from, int length, in TextureLevel tile)
    {
        using var packed = new UnmanagedMemoryStream(from, length);
        using var rows = new ZLibStream(packed, CompressionMode.Decompress);
        byte[] row = ArrayPool<byte>.Shared.Rent(TileWidth), change = ArrayPool<byte>.Shared.Rent(TileWidth);
        row.AsSpan().Clear();
        for (int y = 0; y < tile.Height; y++)
        {
            if (rows.ReadAtLeast(change.AsSpan(0, tile.Width), tile.Width, throwOnEndOfStream: false) < tile.Width) break;
            for (int x = 0; x < TileWidth; x += Vector<byte>.Count) (new Vector<byte>(row, x) + new Vector<byte>(change, x)).CopyTo(row, x);
            CutOut(tile.Pixels + ((long)y * tile.Stride), row.AsSpan(0, tile.Width));
        }

        ArrayPool<byte>.Shared.Return(row);
        ArrayPool<byte>.Shared.Return(change);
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
