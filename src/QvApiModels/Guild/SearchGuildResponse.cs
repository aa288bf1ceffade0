namespace QvApiModels.Guild;

/// <summary>The answer to GET /guild/search and GET /guild/list.</summary>
public sealed class SearchGuildResponse
{
    public List<Guild>? Guilds { get; set; }
}
