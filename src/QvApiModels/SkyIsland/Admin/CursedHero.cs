namespace QvApiModels.SkyIsland.Admin;

/// <summary>Travels in <see cref="StageResponse"/>.</summary>
public sealed class CursedHero
{
    public int HeroMetaId { get; set; }
    public int Amount { get; set; }
}
