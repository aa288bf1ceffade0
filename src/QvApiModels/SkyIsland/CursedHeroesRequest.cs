namespace QvApiModels.SkyIsland;

/// <summary>The body of POST /skyisland/stage/curse.</summary>
public sealed class CursedHeroesRequest
{
    public int StageId { get; set; }

    /// <summary>The whole list, not the change.</summary>
    public List<CursedHero>? CursedHeroes { get; set; }
}
