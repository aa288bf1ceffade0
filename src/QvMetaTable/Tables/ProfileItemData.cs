using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>Something that decorates a player's profile. Reaching a goal earns it.</summary>
public abstract partial class ProfileItemData
{
    public int Id { get; init; }
    [SpriteName] public string? ResourceName { get; init; }
    public QuestObject QuestObjectType { get; init; }
    [Plain] public int QuestObjectId { get; init; }
    public int QuestObjectValue { get; init; }
    [StringKey] public string? InformationStringId { get; init; }

    /// <summary>The item that stands for it in the inventory.</summary>
    [RowKey("item_data")] public int ItemId { get; init; }
    public bool IsDisplay { get; init; }
}
