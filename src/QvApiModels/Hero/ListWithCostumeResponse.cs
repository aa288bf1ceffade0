namespace QvApiModels.Hero;

/// <summary>The answer to GET /hero/list-with-costume.</summary>
public sealed class ListWithCostumeResponse
{
    public List<HeroInventoryUnitWithCostume>? Heroes { get; set; }
    public List<HeroInventoryCostume>? Costumes { get; set; }
}
