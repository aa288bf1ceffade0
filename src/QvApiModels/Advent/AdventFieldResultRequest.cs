namespace QvApiModels.Advent;

/// <summary>The body of POST /advent/field/result.</summary>
public sealed class AdventFieldResultRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public bool IsClear { get; set; }
    public int AdventLobbyId { get; set; }
    public int FieldId { get; set; }
    public Deck? Deck { get; set; }
}
