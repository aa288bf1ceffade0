namespace QvApiModels.Advent;

/// <summary>The body of POST /advent/lobby.</summary>
public sealed class AdventLobbyRequest : ITransactional
{
    public string? TransactionId { get; set; }
}
