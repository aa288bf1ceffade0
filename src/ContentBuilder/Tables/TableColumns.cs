using QvMetaTable;
using QvMetaTable.Base;
using QvMetaTable.Base.MetaProviders;
using QvMetaTable.Repositories.Client;

namespace ContentBuilder.Tables;

/// <summary>Knows which columns the game reads. It passes over all others, so that a misspelt price would be 0.</summary>
internal static class TableColumns
{
    private static readonly ILookup<string, IRepository> Readers = All().ToLookup(table => table.TableFileName);

    /// <summary>A table that the game does not read may have any.</summary>
    public static bool IsKnown(string table, string column) => !Readers.Contains(table) || Readers[table].Any(reader => reader.HasColumn(column));

    private static IEnumerable<IRepository> All()
    {
        var noFiles = new LocalMetaFileProvider("");
        return [.. new MetaTableService(noFiles).Repositories, .. new ClientMetaTableService(noFiles).Repositories, new SystemStringRepository()];
    }
}
