namespace QvApiModels.League;

/// <summary>The answer to GET /league/v2/matched-info.</summary>
public sealed class MatchedInfoResponse
{
    public List<Opponent>? Opponents { get; set; }
}
