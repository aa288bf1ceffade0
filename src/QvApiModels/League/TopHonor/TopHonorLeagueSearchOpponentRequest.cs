namespace QvApiModels.League.TopHonor;

/// <summary>The body of POST /league/top-honor/league/find-opponent.</summary>
public sealed class TopHonorLeagueSearchOpponentRequest
{
    /// <summary>The number of this renewal, from 1.</summary>
    public int RenewCount { get; set; }
}
