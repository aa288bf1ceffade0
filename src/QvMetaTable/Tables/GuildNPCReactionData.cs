using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>What the NPC of the guild attendance does when touched.</summary>
[CsvObject]
public sealed class GuildNPCReactionData
{
    public int Id { get; init; }
    public string? GuildNpc { get; init; }
    public string? GuildNpcAnimation { get; init; }
    public string? GuildNpcDialogue { get; init; }
}
