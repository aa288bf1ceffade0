using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>The price of an extra battle in the league war.</summary>
[CsvObject]
public sealed class LeagueWarAddChanceData
{
    public int AddChanceCount { get; init; }
    public bool IsMaintain { get; init; }
    [RowKey("currency_data")] public int CurrencyId { get; init; }
    public int CurrencyAmount { get; init; }
}
