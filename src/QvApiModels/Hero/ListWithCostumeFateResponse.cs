namespace QvApiModels.Hero;

/// <summary>Heroes, costumes and fates at once. No endpoint answers with it.</summary>
public sealed class ListWithCostumeFateResponse
{
    public List<HeroInventoryUnitWithCostume>? Heroes { get; set; }
    public List<HeroInventoryCostume>? Costumes { get; set; }
    public List<int>? FateIds { get; set; }
}
