namespace QvApiModels.League.TopHonor;

/// <summary>The answer to POST /league/top-honor/battle/league/prepare.</summary>
public sealed class TopHonorLeagueBattlePrepareResponse
{
    public TopHonorLeagueOpponent? Opponent { get; set; }
}
