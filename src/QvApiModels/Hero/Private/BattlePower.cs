namespace QvApiModels.Hero.Private;

/// <summary>Holds the records nested in it.</summary>
public static class BattlePower
{
    /// <summary>The hero service's answer to another service.</summary>
    public sealed class TopHeroListResponse
    {
        public List<BattlePowerTopHero>? BattlePowerTopHeroes { get; set; }
    }
}
