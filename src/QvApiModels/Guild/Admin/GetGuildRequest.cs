namespace QvApiModels.Guild.Admin;

/// <summary>Sent to the guild service by an administration tool.</summary>
public sealed class GetGuildRequest
{
    public List<long>? GuildIds { get; set; }
}
