using QvApiModels.Hero;

namespace QvApiModels.League;

/// <summary>The team with which an opponent defends.</summary>
public sealed class DefenseDeck
{
    public string? Name { get; set; }
    public List<HeroInventoryUnit>? Heroes { get; set; }
    public List<HeroInventoryUnitWithCostume>? CostumedHeroes { get; set; }
}
