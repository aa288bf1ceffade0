using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>A frame for a player's picture.</summary>
[CsvObject]
public sealed partial class UserFrameData
{
    public int Id { get; init; }
    public string? ResourceName { get; init; }
    public QuestObject QuestObjectType { get; init; }
    public int QuestObjectId { get; init; }
    public int QuestObjectValue { get; init; }
    public string? InformationStringId { get; init; }

    /// <summary>The item that stands for the frame in the inventory.</summary>
    public int ItemId { get; init; }
    public bool IsDisplay { get; init; }
}
