/*
 * Carries the top-honor members of SelectResponse under the same names, without its League lobby.
 */
namespace QvApiModels.League.TopHonor;

/// <summary>The answer to GET /league/select/info/top-honor.</summary>
public sealed class SelectTopHonorResponse
{
    public SelectTopHonor? TopHonor { get; set; }
    public SelectTopHonorHistoryHall? TopHonorHistoryHall { get; set; }
    public bool TopHonorRewardAble { get; set; }
}
