namespace QvApiModels.Guild.Private;

/// <summary>The guild service's answer to another service.</summary>
public sealed class ListUserAndGuildResponse
{
    public List<GuildUser>? GuildUsers { get; set; }
    public List<Guild>? Guilds { get; set; }
}
