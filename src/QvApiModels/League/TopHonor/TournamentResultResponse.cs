namespace QvApiModels.League.TopHonor;

/// <summary>The answer to POST /league/top-honor/tournament/battle/result.</summary>
public sealed class TournamentResultResponse
{
    public int Point { get; set; }
    public bool Win { get; set; }
}
