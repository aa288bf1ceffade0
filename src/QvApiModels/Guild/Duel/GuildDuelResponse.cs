namespace QvApiModels.Guild.Duel;

/// <summary>The answer to GET /guild/duel/list.</summary>
public sealed class GuildDuelResponse
{
    public long GuildId { get; set; }
    public List<GuildDuelUser>? DuelUsers { get; set; }
}
