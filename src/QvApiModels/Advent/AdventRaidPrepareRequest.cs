namespace QvApiModels.Advent;

/// <summary>The body of POST /advent/raid/prepare.</summary>
public sealed class AdventRaidPrepareRequest : ITransactional
{
    public int AdventLobbyId { get; set; }
    public int AdventBossListId { get; set; }
    public string? TransactionId { get; set; }
    public Deck? Deck { get; set; }
}
