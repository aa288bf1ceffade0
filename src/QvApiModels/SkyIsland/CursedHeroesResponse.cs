namespace QvApiModels.SkyIsland;

/// <summary>The answer to POST /skyisland/stage/curse.</summary>
public sealed class CursedHeroesResponse
{
    public int StageId { get; set; }
}
