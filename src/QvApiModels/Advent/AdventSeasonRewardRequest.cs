namespace QvApiModels.Advent;

/// <summary>The body of POST /advent/rank/reward.</summary>
public sealed class AdventSeasonRewardRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public int AdventLobbyId { get; set; }
    public int AdventPointRewardId { get; set; }
}
