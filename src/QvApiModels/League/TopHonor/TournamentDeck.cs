using QvApiModels.Hero;

namespace QvApiModels.League.TopHonor;

/// <summary>One of a player's defence teams.</summary>
public class TournamentDeck
{
    public int Slot { get; set; }
    public List<HeroInventoryUnitWithCostume>? CostumedHeroes { get; set; }
}
