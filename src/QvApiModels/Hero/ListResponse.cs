namespace QvApiModels.Hero;

/// <summary>The answer to GET /hero/list.</summary>
public sealed class ListResponse
{
    public List<HeroInventoryUnit>? Heroes { get; set; }
}
