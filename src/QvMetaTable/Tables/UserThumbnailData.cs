using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A picture for a player's profile.</summary>
[CsvObject]
public sealed class UserThumbnailData
{
    public int Id { get; init; }
    public ThumbnailType ThumbnailType { get; init; }

    /// <summary>The hero, helper or costume.</summary>
    [Plain] public int ThumbnailId { get; init; }
    [StringKey] public string? InformationStringId { get; init; }
}
