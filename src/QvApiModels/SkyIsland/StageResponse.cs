/*
 * Carries its own CurrentTime beside past and present openings, so a reader can place their
 * StartAt and EndAt against it.
 */
namespace QvApiModels.SkyIsland;

/// <summary>The answer to GET /skyisland/stage/.</summary>
public sealed class StageResponse
{
    public long CurrentTime { get; set; }
    public List<int>? ClearedStages { get; set; }
    public List<SkyIslandOpen>? SkyIslandPastOpens { get; set; }
    public List<SkyIslandOpen>? SkyIslandOpens { get; set; }
    public List<CursedHero>? CursedHeroes { get; set; }
}
