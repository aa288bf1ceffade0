/*
 * Lists the openings for the lobby; both times are nullable, so a missing time stays distinct from
 * 0.
 */
namespace QvApiModels.SkyIsland;

/// <summary>The answer to GET /skyisland/lobby/.</summary>
public sealed class SkyIslandLobbyResponse
{
    public long? SkyIslandResetAt { get; set; }
    public long? SkyIslandNextEventOpenAt { get; set; }
    public List<SkyIslandOpen>? SkyIslandOpens { get; set; }
}
