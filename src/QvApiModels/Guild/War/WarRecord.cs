/*
 * Stores the win and loss counts as values of their own, not counted from the list.
 */
namespace QvApiModels.Guild.War;

/// <summary>A guild's past wars.</summary>
public sealed class WarRecord
{
    public int MarkMetaId { get; set; }
    public string? GuildName { get; set; }
    public int VictoryCount { get; set; }
    public int DefeatCount { get; set; }
    public List<WarRecordList>? WarRecordList { get; set; }
}
