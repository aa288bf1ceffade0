namespace QvApiModels.Advent;

/// <summary>The body of POST /advent/operation/search.</summary>
public sealed class SearchOperationRequest : ITransactional
{
    public int AdventLobbyId { get; set; }
    public string? TransactionId { get; set; }
}
