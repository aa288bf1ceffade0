namespace QvApiModels.Guild;

/// <summary>The answer to GET /guild/{0}.</summary>
public sealed class GetGuildResponse
{
    public Guild? Guild { get; set; }
    public GuildAndUser? GuildAndUser { get; set; }
    public GuildUsers? Users { get; set; }
}
