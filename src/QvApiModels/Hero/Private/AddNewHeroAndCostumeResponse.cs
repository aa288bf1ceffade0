/*
 * Sorts the outcome of adding heroes and costumes into new entries with their slots, stones to
 * provide, and costumes reported as duplicates by meta id only.
 */
namespace QvApiModels.Hero.Private;

/// <summary>The hero service's answer to another service.</summary>
public sealed class AddNewHeroAndCostumeResponse
{
    public List<Hero>? NewHeroes { get; set; }
    public List<HeroInventoryCostume>? NewCostumes { get; set; }
    public List<RewardStone>? NeedProvideStones { get; set; }
    public List<int>? DuplicatedCostumeMetaIds { get; set; }
}
