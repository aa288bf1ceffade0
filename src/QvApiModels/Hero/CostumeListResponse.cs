namespace QvApiModels.Hero;

/// <summary>The answer to GET /hero/costume/list.</summary>
public sealed class CostumeListResponse
{
    public List<HeroInventoryCostume>? Costumes { get; set; }
}
