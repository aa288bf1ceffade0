using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>Which places of a shop show which goods.</summary>
[CsvObject]
public sealed class ShopAreaData
{
    public int Id { get; init; }
    public ShopType ShopType { get; init; }
    public int PlaceStart { get; init; }
    public int PlaceEnd { get; init; }
    public bool PickSameItem { get; init; }
}
