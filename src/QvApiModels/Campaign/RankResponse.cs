namespace QvApiModels.Campaign;

/// <summary>The answer to GET /campaign/stage/ranks.</summary>
public sealed class RankResponse
{
    public List<Rank>? Ranks { get; set; }
}
