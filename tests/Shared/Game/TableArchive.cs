using System.IO.Compression;
using System.Text;
using QvMetaTable;

namespace Tests.Shared;

/// <summary>Builds archives with a small file for every table.</summary>
internal static class TableArchive
{
    private const int SizeInDirectory = 24;

    /// <summary>Every table has one row with the id 1, except for those given.</summary>
    public static byte[] Build(params (string Path, string Csv)[] changed)
    {
        var files = new Dictionary<string, string>();
        foreach (MetaTableSet tables in new MetaTableSet[] { new MetaTableService(null!), new ClientMetaTableService(null!) })
        {
            foreach (var table in tables.Repositories)
                files[$"{table.TableFileName}.csv"] = "Id\n1";
        }

        files["field_unit_stat_rate_data.csv"] = "Id\nGuildWar";
        foreach ((string path, string csv) in changed)
            files[path] = csv;

        using var data = new MemoryStream();
        using (var archive = new ZipArchive(data, ZipArchiveMode.Create))
        {
            archive.CreateEntry("folder/");
            foreach ((string path, string csv) in files.Where(file => file.Value != ""))
            {
                using Stream entry = archive.CreateEntry(path, CompressionLevel.NoCompression).Open();
                entry.Write(Encoding.UTF8.GetBytes(csv));
            }
        }

        return data.ToArray();
    }

    /// <summary>Changes a byte of a table's text, as a bad disk would.</summary>
    public static byte[] Damage(byte[] archive, string text)
    {
        archive[archive.AsSpan().IndexOf(Encoding.UTF8.GetBytes(text))]++;
        return archive;
    }

    /// <summary>Lets the last file of the archive claim to unpack to 2 GB.</summary>
    public static byte[] Inflate(byte[] archive)
    {
        int entry = archive.AsSpan().LastIndexOf("PK\x01\x02"u8);
        BitConverter.TryWriteBytes(archive.AsSpan(entry + SizeInDirectory), int.MaxValue);
        return archive;
    }
}
