/*
 * Gathers the league lobby, the top-honor phase and the last winner; each of the three may be null
 * separately.
 */
namespace QvApiModels.League.TopHonor;

/// <summary>The answer to GET /league/select/info.</summary>
public sealed class SelectResponse
{
    public LeagueLobby? League { get; set; }
    public SelectTopHonor? TopHonor { get; set; }
    public SelectTopHonorHistoryHall? TopHonorHistoryHall { get; set; }
    public bool TopHonorRewardAble { get; set; }
}
