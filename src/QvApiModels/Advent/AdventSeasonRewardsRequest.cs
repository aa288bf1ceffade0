namespace QvApiModels.Advent;

/// <summary>The body of POST /advent/rank/rewards.</summary>
public sealed class AdventSeasonRewardsRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public int AdventLobbyId { get; set; }
}
