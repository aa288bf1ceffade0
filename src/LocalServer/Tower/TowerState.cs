using QvApiModels.ChallengeTower;

namespace LocalServer.Tower;

/// <summary>A player's climb in one season of the tower.</summary>
internal sealed class TowerState
{
    public int Season { get; set; }

    /// <summary>The floors that were won, the lowest first.</summary>
    public List<Stage> Floors { get; set; } = [];

    public bool IsConquestRewarded { get; set; }

    /// <summary>Seasons that the player climbed in and whose ranking reward still waits, the oldest first.</summary>
    public List<int> UnpaidSeasons { get; set; } = [];

    /// <summary>Those of them in which the player has not taken the present for somebody's reaching the top. It comes along with their reward.</summary>
    public List<int> SeasonsWithoutPresent { get; set; } = [];
}
