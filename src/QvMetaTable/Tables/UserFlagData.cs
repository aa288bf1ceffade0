using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>A flag for a player's profile.</summary>
[CsvObject]
public sealed partial class UserFlagData : ProfileItemData
{
    public string? ResourceBarName { get; init; }
}
