using System.Buffers.Binary;

namespace QvEngine.Drawing;

/// <summary>
/// How many pixels of a downloaded picture make a unit of the screen. A WebP file says it in a last chunk, which other programs pass over;
/// of any other one a pixel is a unit.
/// </summary>
public static class PictureDensity
{
    private const int LengthPlace = 4, ChunkLength = 12;

    private static ReadOnlySpan<byte> Chunk => "DENS\x04\0\0\0"u8;

    public static byte[] Mark(ReadOnlySpan<byte> webp, int density)
    {
        byte[] marked = [.. webp, .. Chunk, (byte)density, 0, 0, 0];
        BinaryPrimitives.WriteInt32LittleEndian(marked.AsSpan(LengthPlace), marked.Length - LengthPlace - sizeof(int));
        return marked;
    }

    public static int Of(ReadOnlySpan<byte> picture) =>
        picture.Length > ChunkLength && picture[^ChunkLength..].StartsWith(Chunk) && picture.StartsWith("RIFF"u8) ? Math.Max((int)picture[^sizeof(int)], 1) : 1;
}
