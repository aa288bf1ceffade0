namespace QvApiModels.Advent;

/// <summary>The body of POST /advent/field/continue.</summary>
public sealed class AdventFieldContinueRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public int AdventLobbyId { get; set; }
    public int FieldId { get; set; }
}
