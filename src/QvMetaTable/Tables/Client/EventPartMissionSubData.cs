using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables.Client;

/// <summary>A line of the talk in a part mission, or how its reward is shown.</summary>
[CsvObject]
public sealed class EventPartMissionSubData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    public ReferenceType ReferenceType { get; init; }

    /// <summary>Who speaks: a hero or a helper.</summary>
    [RowKey("unit_data", "helper_data")] public int ReferenceId { get; init; }
    public DialoguePosition DialoguePosition { get; init; }
    [ScriptKey] public string? ScriptDialogue { get; init; }
    [NamePart] public string? ResourceName { get; init; }
    [StringKey] public string? StrUnlockMission { get; init; }

    /// <summary>Where the hero that is the reward stands.</summary>
    [Plain] public string? SpinePosX { get; init; }
    [Plain] public string? SpinePosY { get; init; }
    [Plain] public string? SpineScale { get; init; }
}
