using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>A flag for a player's profile.</summary>
[CsvObject]
public sealed partial class UserFlagData
{
    public int Id { get; init; }
    public string? ResourceName { get; init; }
    public string? ResourceBarName { get; init; }
    public QuestObject QuestObjectType { get; init; }
    public int QuestObjectId { get; init; }
    public int QuestObjectValue { get; init; }
    public string? InformationStringId { get; init; }

    /// <summary>The item that stands for the flag in the inventory.</summary>
    public int ItemId { get; init; }
    public bool IsDisplay { get; init; }
}
