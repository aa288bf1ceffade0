namespace QvApiModels.Hero;

public sealed class ListWithCostumeFateResponse
{
    public List<HeroInventoryUnitWithCostume>? Heroes { get; set; }
    public List<HeroInventoryCostume>? Costumes { get; set; }
    public List<int>? FateIds { get; set; }
}
