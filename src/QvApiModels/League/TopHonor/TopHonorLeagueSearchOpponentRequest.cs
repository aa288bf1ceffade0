namespace QvApiModels.League.TopHonor;

/// <summary>The body of POST /league/top-honor/league/find-opponent.</summary>
public sealed class TopHonorLeagueSearchOpponentRequest
{
    public int RenewCount { get; set; }
}
