using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables.Client;

/// <summary>A line of the talk in a part mission, or how its reward is shown.</summary>
[CsvObject]
public sealed class EventPartMissionSubData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    public ReferenceType ReferenceType { get; init; }

    /// <summary>Who speaks: a hero or a helper.</summary>
    public int ReferenceId { get; init; }
    public DialoguePosition DialoguePosition { get; init; }
    public string? ScriptDialogue { get; init; }
    public string? ResourceName { get; init; }
    public string? StrUnlockMission { get; init; }

    /// <summary>Where the hero that is the reward stands.</summary>
    public string? SpinePosX { get; init; }
    public string? SpinePosY { get; init; }
    public string? SpineScale { get; init; }
}
