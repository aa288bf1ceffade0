using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>Something that a new account receives.</summary>
[CsvObject]
public sealed partial class StartingSettingData
{
    public StartingSettingType Category { get; init; }

    /// <summary>The hero, item or currency. Action points need none.</summary>
    public int Id { get; init; }
    public int Amount { get; init; }
}
