using QvApiModels.Hero;

namespace LocalServer.Heroes;

/// <summary>A player's heroes, costumes and helpers.</summary>
internal sealed class RosterState
{
    public List<HeroInventoryUnitWithCostume> Heroes { get; set; } = [];

    public List<HeroInventoryCostume> Costumes { get; set; } = [];

    public List<int> Helpers { get; set; } = [];

    /// <summary>The rows of fate_lv_data that the heroes have reached.</summary>
    public List<int> FateLevels { get; set; } = [];

    /// <summary>Heroes, costumes and helpers whose rows an update has taken away. They come back with their rows.</summary>
    public List<HeroInventoryUnitWithCostume> AbsentHeroes { get; set; } = [];

    public List<HeroInventoryCostume> AbsentCostumes { get; set; } = [];

    public List<int> AbsentHelpers { get; set; } = [];
}
