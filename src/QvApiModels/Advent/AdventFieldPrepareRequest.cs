namespace QvApiModels.Advent;

/// <summary>The body of POST /advent/field/prepare.</summary>
public sealed class AdventFieldPrepareRequest : ITransactional
{
    public int AdventLobbyId { get; set; }
    public int FieldId { get; set; }
    public string? TransactionId { get; set; }
    public Deck? Deck { get; set; }
}
