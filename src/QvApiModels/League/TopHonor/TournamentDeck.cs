using QvApiModels.Hero;

namespace QvApiModels.League.TopHonor;

public class TournamentDeck
{
    public int Slot { get; set; }
    public List<HeroInventoryUnitWithCostume>? CostumedHeroes { get; set; }
}
