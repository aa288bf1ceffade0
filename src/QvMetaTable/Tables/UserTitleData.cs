using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>A title for a player's profile.</summary>
[CsvObject]
public sealed partial class UserTitleData : ProfileItemData
{
    public string? TitleStringId { get; init; }
}
