namespace QvApiModels.Guild.Admin;

/// <summary>Sent to the guild service by an administration tool.</summary>
public sealed class DeleteGuildRaidHistoryRequest
{
    public long GuildId { get; set; }
    public long Cycle { get; set; }
    public List<KeyValuePair<string, long>>? DeleteList { get; set; }
}
