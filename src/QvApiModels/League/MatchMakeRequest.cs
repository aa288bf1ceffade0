namespace QvApiModels.League;

/// <summary>The body of POST /league/v2/match-make.</summary>
public sealed class MatchMakeRequest : ITransactional
{
    public string? TransactionId { get; set; }
}
