using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A title for a player's profile.</summary>
[CsvObject]
public sealed partial class UserTitleData : ProfileItemData
{
    [StringKey] public string? TitleStringId { get; init; }
}
