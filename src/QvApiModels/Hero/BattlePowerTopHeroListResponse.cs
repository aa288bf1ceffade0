namespace QvApiModels.Hero;

/// <summary>The answer to GET /hero/battle-power-top-5/heroes.</summary>
public sealed class BattlePowerTopHeroListResponse
{
    public List<BattlePowerTopHero>? BattlePowerTopHeroes { get; set; }
}
