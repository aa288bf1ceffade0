using System.Text;
using QvMetaTable;
using QvMetaTable.Base;

namespace LocalServer.Tests.Storage;

/// <summary>The game's tables without some of their rows, as after an update that has taken them away.</summary>
internal sealed class ThinnedTables(IEnumerable<(string Table, int Id)> gone) : IMetaFileProvider
{
    private readonly BuiltTables _whole = new();

    public static async Task<MetaTableService> Without(params (string Table, int Id)[] gone)
    {
        var tables = new MetaTableService(new ThinnedTables(gone));
        await tables.LoadAsync(0);
        return tables;
    }

    public async Task<byte[]> ProvideAsync(string key, int version, CancellationToken ct)
    {
        byte[] table = await _whole.ProvideAsync(key, version, ct);
        string[] starts = [.. gone.Where(row => row.Table == key).Select(row => $"{row.Id},")];
        if (starts.Length == 0) return table;
        string[] lines = Encoding.UTF8.GetString(table).Split('\n');
        string[] left = Array.FindAll(lines, line => !Array.Exists(starts, line.StartsWith));
        Assert.Equal(lines.Length - starts.Length, left.Length);
        return Encoding.UTF8.GetBytes(string.Join('\n', left));
    }
}
