namespace QvApiModels.Hero.Private;

/// <summary>The hero service's answer to another service.</summary>
public sealed class PrivateMemberHeroResponse
{
    public Dictionary<int, HeroInventoryUnit>? MetaIdToHero { get; set; }
    public List<BattlePowerTopHero>? BattlePowerTopHeroes { get; set; }
    public Dictionary<int, HeroInventoryCostume>? MetaIdToCostume { get; set; }
}
