namespace QvApiModels.Guild.Admin;

/// <summary>The guild service's answer to an administration tool.</summary>
public sealed class WarStateResponse
{
    public string? GuildWarStatus { get; set; }
    public long GuildId { get; set; }
    public long OpponentGuildId { get; set; }
    public List<long>? MatchHistory { get; set; }
}
