namespace QvEngine.Storage;

/// <summary>The checksum of zip archives, and of files that are downloaded.</summary>
public static class Crc32
{
    private const uint Polynomial = 0xEDB88320;

    private static readonly uint[] Table = [.. Enumerable.Range(0, 256).Select(MakeEntry)];

    /// <param name="data">The bytes, or the next part of them.</param>
    /// <param name="before">The checksum of what came before.</param>
    public static uint Compute(ReadOnlySpan<byte> data, uint before = 0)
    {
        uint crc = ~before;
        foreach (byte value in data)
            crc = Table[(byte)(crc ^ value)] ^ (crc >> 8);
        return ~crc;
    }

    public static uint OfFile(string path)
    {
        using var file = File.OpenRead(path);
        byte[] buffer = new byte[64 << 10];
        uint crc = 0;
        int count;
        while ((count = file.Read(buffer)) > 0) crc = Compute(buffer.AsSpan(0, count), crc);
        return crc;
    }

    private static uint MakeEntry(int index)
    {
        uint entry = (uint)index;
        for (int bit = 0; bit < 8; bit++)
            entry = (entry & 1) != 0 ? (entry >> 1) ^ Polynomial : entry >> 1;
        return entry;
    }
}
