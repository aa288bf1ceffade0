namespace QvApiModels.League;

/// <summary>The answer to POST /league/battle/prepare.</summary>
public sealed class ChallengeResponse
{
    public List<Opponent>? Opponents { get; set; }
    public long OpponentId { get; set; }
}
