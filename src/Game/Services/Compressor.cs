using System.IO.Compression;
using QvEngine.Storage;

namespace Game.Services;

/// <summary>Packs and unpacks zip archives. One that comes from outside is not believed: neither its names nor its sizes nor that it is whole.</summary>
public static class Compressor
{
    private const long LargestTotalSize = 256 << 20;

    /// <summary>Hands over each file of an archive by its name without folder and ending, in the order in which they stand there.</summary>
    /// <exception cref="InvalidDataException">The archive is damaged. What stands before the damage was handed over.</exception>
    public static void UncompressedZip(byte[] datas, Action<string, byte[]>? done)
    {
        using var archive = Open(new MemoryStream(datas));
        foreach (var entry in FilesOf(archive))
        {
            byte[] data = Unpack(entry);
            done?.Invoke(Path.GetFileNameWithoutExtension(entry.Name), data);
        }
    }

    /// <summary>Packs what lies directly in a folder, without making it smaller.</summary>
    /// <param name="sourceFolder">Its folders are left out.</param>
    /// <param name="destFile">An existing file is replaced.</param>
    /// <param name="excludedExts">Ends of names that are left out, whatever their case.</param>
    public static void CompressFileZip(string sourceFolder, string destFile, IReadOnlyList<string> excludedExts)
    {
        var files = Directory.GetFiles(sourceFolder).Where(file => !excludedExts.Any(end => file.EndsWith(end, StringComparison.OrdinalIgnoreCase)));
        Pack(destFile, CompressionLevel.NoCompression, files.Order(StringComparer.Ordinal).Select(static file => (file, Path.GetFileName(file))).ToList());
    }

    /// <summary>Packs one file, under the name that it was given with.</summary>
    public static void CompressStreamZip(string srcFile, string destFile) => Pack(destFile, CompressionLevel.Fastest, [(srcFile, srcFile)]);

    /// <summary>Opens an archive whose names stay in their folder and which does not unpack to more than memory holds.</summary>
    /// <exception cref="InvalidDataException">It is no such archive.</exception>
    internal static ZipArchive Open(Stream data)
    {
        var archive = Read(data);
        try
        {
            if (archive.Entries.FirstOrDefault(static entry => entry.FullName.Split('/', '\\').Contains("..")) is { } stray)
                throw new InvalidDataException($"The archive has a file outside its folder: {stray.FullName}");
            long size = archive.Entries.Sum(static entry => entry.Length);
            return size <= LargestTotalSize ? archive : throw new InvalidDataException($"The archive would unpack to {size >> 20} MB.");
        }
        catch (InvalidDataException)
        {
            archive.Dispose();
            throw;
        }
    }

    internal static IEnumerable<ZipArchiveEntry> FilesOf(ZipArchive archive) => archive.Entries.Where(static entry => entry.Name != "");

    internal static byte[] Unpack(ZipArchiveEntry entry)
    {
        try
        {
            byte[] data = new byte[entry.Length];
            using Stream stream = entry.Open();
            stream.ReadExactly(data);
            return stream.ReadByte() < 0 && Crc32.Compute(data) == entry.Crc32 ? data : throw new InvalidDataException("The length or the checksum is wrong.");
        }
        catch (Exception fault) when (fault is InvalidDataException or EndOfStreamException)
        {
            throw new InvalidDataException($"{entry.FullName} in the archive is damaged.", fault);
        }
    }

    private static ZipArchive Read(Stream data)
    {
        try
        {
            return new ZipArchive(data);
        }
        catch (InvalidDataException fault)
        {
            throw new InvalidDataException("The archive is damaged.", fault);
        }
    }

    private static void Pack(string destFile, CompressionLevel level, IReadOnlyList<(string Path, string Name)> files)
    {
        using var packed = new MemoryStream();
        using (var archive = new ZipArchive(packed, ZipArchiveMode.Create, leaveOpen: true))
            foreach (var (path, name) in files) archive.CreateEntryFromFile(path, name, level);
        File.WriteAllBytes(destFile, packed.ToArray());
    }
}
