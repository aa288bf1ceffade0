namespace QvApiModels.League.TopHonor;

/// <summary>The answer to POST /league/top-honor/battle/league/finish.</summary>
public sealed class TopHonorLeagueBattleFinishResponse
{
    public int Point { get; set; }
    public bool Win { get; set; }
}
