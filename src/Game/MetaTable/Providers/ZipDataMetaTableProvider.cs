using System.IO.Compression;
using QvMetaTable.Base;

namespace Game.MetaTable.Providers;

/// <summary>
/// Serves table files out of a zip archive, by their names without folder and extension. The archive comes from outside,
/// so that nothing in it is believed: neither its names nor its sizes nor that it is whole.
/// </summary>
public sealed class ZipDataMetaTableProvider : IMetaFileProvider, IDisposable
{
    private const long LargestTotalSize = 256 << 20;

    private readonly ZipArchive _archive;
    private readonly Dictionary<string, ZipArchiveEntry> _entries = new(StringComparer.Ordinal);

    public ZipDataMetaTableProvider(byte[] data)
    {
        _archive = Open(data);
        long size = 0;
        foreach (ZipArchiveEntry entry in _archive.Entries.Where(entry => entry.Name != ""))
        {
            if (entry.FullName.Split('/', '\\').Contains(".."))
                throw new InvalidDataException($"The table archive has a file outside its folder: {entry.FullName}");
            if (!_entries.TryAdd(Path.GetFileNameWithoutExtension(entry.Name), entry))
                throw new InvalidDataException($"The table archive has two files of the name {entry.Name}.");
            size += entry.Length;
        }

        if (size > LargestTotalSize)
            throw new InvalidDataException($"The table archive would unpack to {size >> 20} MB.");
    }

    public Task<byte[]> ProvideAsync(string key, int version, CancellationToken ct)
    {
        if (!_entries.TryGetValue(key, out ZipArchiveEntry? entry))
            return Task.FromException<byte[]>(new FileNotFoundException($"The table archive has no {key}.csv."));
        try
        {
            return Task.FromResult(Unpack(entry));
        }
        catch (Exception e) when (e is InvalidDataException or EndOfStreamException)
        {
            return Task.FromException<byte[]>(new InvalidDataException($"{entry.FullName} in the table archive is damaged.", e));
        }
    }

    public void Dispose() => _archive.Dispose();

    private static ZipArchive Open(byte[] data)
    {
        try
        {
            return new ZipArchive(new MemoryStream(data));
        }
        catch (InvalidDataException e)
        {
            throw new InvalidDataException("The table archive is damaged.", e);
        }
    }

    private static byte[] Unpack(ZipArchiveEntry entry)
    {
        byte[] data = new byte[entry.Length];
        using Stream stream = entry.Open();
        stream.ReadExactly(data);
        if (stream.ReadByte() >= 0 || Crc32.Compute(data) != entry.Crc32)
            throw new InvalidDataException("The length or the checksum is wrong.");
        return data;
    }
}
