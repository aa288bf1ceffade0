using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>An item, or the face of something that has none of its own: a currency, a costume, a title.</summary>
[CsvObject]
public sealed partial class ItemData
{
    public int Id { get; init; }

    /// <summary>What using the item is worth; for quick rewards a time.</summary>
    public int Value { get; init; }
    public bool IsDisplayInventory { get; init; }
    public bool IsOverride { get; init; }
    public bool IsLimit { get; init; }
    public int StartLimit { get; init; }
    public int LimitTime { get; init; }
    [SpriteName("itemicon_li_{0}")] public string? IconResource { get; init; }
    public ItemPopupType PopupType { get; init; }
    public ItemCategory Category { get; init; }
    public ItemGrade ItemGrade { get; init; }
    public ConsumeType ConsumeType { get; init; }

    /// <summary>What using the item gives: a row of currency_data or of ap_currency_data, by the consume type.</summary>
    [RowKey("currency_data", "ap_currency_data")] public int GetCurrencyId { get; init; }
    [StringKey] public string? StrName { get; init; }
    [StringKey] public string? StrDesc { get; init; }
    public int LegendPieceCount { get; init; }
    public bool IsAdminTool { get; init; }
}
