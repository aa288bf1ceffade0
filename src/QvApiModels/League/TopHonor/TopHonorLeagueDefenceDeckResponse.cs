/*
 * Lists the defending heroes with their costumes beside fate ids; both lists are null until
 * assigned.
 */
using QvApiModels.Hero;

namespace QvApiModels.League.TopHonor;

/// <summary>The answer to GET /league/top-honor/league/deck/defence.</summary>
public sealed class TopHonorLeagueDefenceDeckResponse
{
    public List<HeroInventoryUnitWithCostume>? Heroes { get; set; }
    public List<int>? FateIds { get; set; }
}
