using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>What the NPC of the guild attendance does when touched.</summary>
[CsvObject]
public sealed class GuildNPCReactionData
{
    public int Id { get; init; }
    [Plain] public string? GuildNpc { get; init; }
    [Plain] public string? GuildNpcAnimation { get; init; }
    [ScriptKey] public string? GuildNpcDialogue { get; init; }
}
