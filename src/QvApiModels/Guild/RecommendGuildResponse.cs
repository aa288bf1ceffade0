namespace QvApiModels.Guild;

/// <summary>The answer to GET /guild/recommend.</summary>
public sealed class RecommendGuildResponse
{
    public List<Guild>? Guilds { get; set; }
}
