using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>The prices of renewing the goods of a shop.</summary>
[CsvObject]
public sealed class ShopRenewCostData
{
    public int Id { get; init; }

    /// <summary>The price of the first, second ... renewal of a period. The last one stays.</summary>
    public int RenewCount01 { get; init; }
    public int RenewCount02 { get; init; }
    public int RenewCount03 { get; init; }
    public int RenewCount04 { get; init; }
    public int RenewCount05 { get; init; }
    public int RenewCount06 { get; init; }
    public int RenewCount07 { get; init; }
    public int RenewCount08 { get; init; }
    public int RenewCount09 { get; init; }
    public int RenewCount10 { get; init; }
}
