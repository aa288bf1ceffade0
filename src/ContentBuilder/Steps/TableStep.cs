using System.IO.Compression;
using ContentBuilder.Tables;

namespace ContentBuilder.Steps;

/// <summary>
/// Ships the game's tables. A table is <c>Tables/NAME.csv</c> or all files in the folder <c>Tables/NAME</c>, so that several people can
/// work on one table. Every table goes into the package, and all together into the archive that the content host serves.
/// Only the system texts stand apart, because the game needs them before the archive has arrived.
/// </summary>
internal sealed class TableStep : IStep
{
    public const string Archive = "Host/csv.zip";
    private const string Folder = "Tables";
    private const string Curves = "Curves", Lists = "Lists";
    private const string BuiltIn = "system_string_data";

    /// <summary>The same content gives the same archive, whenever it is built.</summary>
    public static DateTimeOffset TimeInArchives { get; } = new(2026, 1, 1, 0, 0, 0, TimeSpan.Zero);

    public IEnumerable<Job> Plan(ContentFolder content)
    {
        var files = content.Files(Folder, "*.csv");
        if (files.Count == 0) return [];
        return [new Job("tables", output => Make(content, files, output)) { Files = files, Code = ["ContentBuilder/Tables", "ContentBuilder/Steps", "QvMetaTable/Tables", "QvMetaTable/Defines", "QvMetaTable/CsvSerializer"] }];
    }

    private static void Make(ContentFolder content, IReadOnlyList<string> files, Output output)
    {
        var tables = files.ToLookup(file => TableOf(content, file));
        var curves = CurveBook.Read(tables[Curves]);
        var lists = ListBook.Read(tables[Lists]);
        var sources = new Dictionary<string, TableSource>();
        foreach (var table in tables.Where(static table => table.Key is not (Curves or Lists)))
        {
            var source = sources[table.Key] = new TableSource(table.Key);
            foreach (string file in table)
                try { source.Add(file, curves, lists, output); }
                catch (ContentException fault) { output.Errors.Add(fault.Message); }
        }

        PackageWorth.Fill(sources, output);
        using var packed = new MemoryStream();
        using (var archive = new ZipArchive(packed, ZipArchiveMode.Create, leaveOpen: true))
            foreach (var (name, source) in sources)
            {
                string text = source.Write();
                if (name == BuiltIn)
                {
                    output.Write($"{Folder}/BuiltIn/{name}.csv", text);
                    continue;
                }

                output.Write($"{Folder}/{name}.csv", text);
                var entry = archive.CreateEntry(name + ".csv", CompressionLevel.Fastest);
                entry.LastWriteTime = TimeInArchives;
                using var writer = new StreamWriter(entry.Open());
                writer.Write(text);
            }

        output.Write(Archive, packed.ToArray());
    }

    private static string TableOf(ContentFolder content, string file) =>
        Path.GetFileNameWithoutExtension(content.NameOf(file).Split('/')[1]);
}
