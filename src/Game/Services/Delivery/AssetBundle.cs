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

    /// <summary>Lays files of the bundle into a folder, unless they are there already. False when it has none for it.</summary>
    /// <param name="folder">Nothing is written outside of it.</param>
    /// <param name="placeOf">The path in the folder of the file with that path in the bundle; null for one that stays where it is.</param>
    /// <exception cref="InvalidDataException">A file is damaged or leads to another folder.</exception>
    public bool UnpackTo(string folder, Func<string, string?> placeOf)
    {
        string root = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;
        bool isAny = false;
        foreach (var file in Compressor.FilesOf(_archive))
        {
            if (placeOf(file.FullName.Replace('\\', '/')) is not { } place) continue;
            string path = Path.GetFullPath(place, root);
            if (!path.StartsWith(root, StringComparison.Ordinal)) throw new InvalidDataException($"{file.FullName} leads out of its folder.");
            isAny = true;
            // One that was broken off is shorter, and is written anew.
            if (new FileInfo(path) is { Exists: true } there && there.Length == file.Length) continue;
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(path, Compressor.Unpack(file));
        }

        return isAny;
    }

    public void Dispose() => _archive.Dispose();
}
