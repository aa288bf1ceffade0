using System.IO.Compression;
using Game.Services;
using QvMetaTable.Base;

namespace Game.MetaTable.Providers;

/// <summary>Serves table files out of a zip archive, by their names without folder and extension.</summary>
public sealed class ZipDataMetaTableProvider : IMetaFileProvider, IDisposable
{
    private readonly ZipArchive _archive;
    private readonly Dictionary<string, ZipArchiveEntry> _entries = new(StringComparer.Ordinal);

    /// <exception cref="InvalidDataException">The archive is damaged.</exception>
    public ZipDataMetaTableProvider(byte[] data)
    {
        _archive = Compressor.Open(new MemoryStream(data));
        foreach (ZipArchiveEntry entry in Compressor.FilesOf(_archive))
            if (!_entries.TryAdd(Path.GetFileNameWithoutExtension(entry.Name), entry))
                throw new InvalidDataException($"The table archive has two files of the name {entry.Name}.");
    }

    public Task<byte[]> ProvideAsync(string key, int version, CancellationToken ct)
    {
        if (!_entries.TryGetValue(key, out ZipArchiveEntry? entry))
            return Task.FromException<byte[]>(new FileNotFoundException($"The table archive has no {key}.csv."));
        try
        {
            return Task.FromResult(Compressor.Unpack(entry));
        }
        catch (InvalidDataException fault)
        {
            return Task.FromException<byte[]>(fault);
        }
    }

    public void Dispose() => _archive.Dispose();
}
