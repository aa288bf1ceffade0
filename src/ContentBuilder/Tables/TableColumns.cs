using QvMetaTable;
using QvMetaTable.Base;
using QvMetaTable.Base.MetaProviders;
using QvMetaTable.Repositories.Client;

namespace ContentBuilder.Tables;

/// <summary>Knows which columns the game reads, and what it reads in them. It passes over all others, so that a misspelt price would be 0.</summary>
internal static class TableColumns
{
    private static readonly ILookup<string, IRepository> Readers = All().ToLookup(table => table.TableFileName);

    /// <summary>A table that the game does not read may have any.</summary>
    public static bool IsKnown(string table, string column) => !Readers.Contains(table) || Readers[table].Any(reader => reader.HasColumn(column));

    /// <summary>Whether it must not be left empty: a shop without a price gives its goods away. What is free on purpose costs 0.</summary>
    public static bool IsNeeded(string column) => column is "PriceType" or "Priceid" or "PriceId" or "PriceValue" or "TradeCurrencyId" or "TradeAmount" or "BuyCurrencyAmount";

    /// <summary>What is wrong with a cell: mostly a mistyped number or member of an enumeration, at which the game could not read the table.</summary>
    public static string? FaultOf(string table, string column, string cell) =>
        Readers[table].Select(reader => reader.FaultOf(column, cell)).FirstOrDefault(static fault => fault != null);

    private static IEnumerable<IRepository> All()
    {
        var noFiles = new LocalMetaFileProvider("");
        return [.. new MetaTableService(noFiles).Repositories, .. new ClientMetaTableService(noFiles).Repositories, new SystemStringRepository()];
    }
}
