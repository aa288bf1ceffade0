namespace QvApiModels.Hero.Private;

/// <summary>Sent to the hero service by another service.</summary>
public sealed class HeroStatRequest
{
    public HeroStatRequestHero[]? Heroes { get; set; }

    /// <summary>Travels in <see cref="HeroStatRequest"/>.</summary>
    public sealed class HeroStatRequestHero
    {
        public long HeroId { get; set; }
        public int Level { get; set; }
    }
}
