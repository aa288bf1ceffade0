namespace QvApiModels.SkyIsland;

/// <summary>The answer to POST /skyisland/stage/fail.</summary>
public sealed class StageFailResponse
{
    public int StageId { get; set; }

    /// <summary>The server's verdict on the battle.</summary>
    public bool Verified { get; set; }

    public List<CursedHero>? CursedHeroes { get; set; }
}
