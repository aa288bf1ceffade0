using System.IO.Compression;

namespace Game.Services.Delivery;

/// <summary>
/// An opened bundle: a zip archive with files as they lie in the package. An asset is known by the name of its file, without folder and
/// ending. What was read from it stays good when it is closed.
/// </summary>
public sealed class AssetBundle : IDisposable
{
    private readonly ZipArchive _archive;
    private readonly Dictionary<string, ZipArchiveEntry> _files;

    /// <exception cref="InvalidDataException">The file is damaged.</exception>
    public AssetBundle(string path)
    {
        _archive = Compressor.Open(File.OpenRead(path));
        _files = Compressor.FilesOf(_archive)
            .DistinctBy(static file => Path.GetFileNameWithoutExtension(file.Name), StringComparer.OrdinalIgnoreCase)
            .ToDictionary(static file => Path.GetFileNameWithoutExtension(file.Name), StringComparer.OrdinalIgnoreCase);
    }

    /// <summary>The bytes of an asset's file, or null.</summary>
    /// <exception cref="InvalidDataException">They are damaged.</exception>
    public byte[]? Read(string asset) => _files.TryGetValue(asset, out var file) ? Compressor.Unpack(file) : null;

    public void Dispose() => _archive.Dispose();
}
