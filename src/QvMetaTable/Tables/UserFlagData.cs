using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A flag for a player's profile.</summary>
[CsvObject]
public sealed partial class UserFlagData : ProfileItemData
{
    [SpriteName] public string? ResourceBarName { get; init; }
}
