/*
 * Runs the builder's table step in the constructor, writing to build/tables under the repository
 * root, and then serves the CSV files by table name. Any reported error fails the assertion there,
 * so no instance comes of a failed build.
 */
using ContentBuilder;
using ContentBuilder.Steps;
using QvMetaTable.Base;

namespace Tests.Shared;

/// <summary>The game's tables, built from the content folder once for all tests.</summary>
public sealed class BuiltTables : IMetaFileProvider
{
    private readonly string _folder;

    public BuiltTables()
    {
        string root = Repository.FindRoot();
        string target = Path.Combine(root, "build", "tables");
        var report = new Builder(Path.Combine(root, "content"), target, [new TableStep()]).Run();
        Assert.Empty(report.Errors);
        _folder = Path.Combine(target, "Tables");
    }

    public IEnumerable<string> Names => Directory.EnumerateFiles(_folder, "*.csv", SearchOption.AllDirectories)
        .Select(file => Path.GetFileNameWithoutExtension(file)).Order(StringComparer.Ordinal);

    public string TextOf(string table) => File.ReadAllText(FileOf(table));

    /// <summary>
    /// The version is ignored, as one build holds one state of each table.
    /// </summary>
    public Task<byte[]> ProvideAsync(string key, int version, CancellationToken ct) => File.ReadAllBytesAsync(FileOf(key), ct);

    /// <summary>
    /// Path.Combine skips the empty part, so other tables are looked for directly in the folder.
    /// </summary>
    private string FileOf(string table) => Path.Combine(_folder, table == "system_string_data" ? "BuiltIn" : "", table + ".csv");
}
