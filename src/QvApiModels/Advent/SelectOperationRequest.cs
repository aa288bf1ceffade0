/*
 * Names one operation within a lobby; both ids default to 0 when the body leaves them out.
 */
namespace QvApiModels.Advent;

/// <summary>The body of POST /advent/operation/select.</summary>
public sealed class SelectOperationRequest : ITransactional
{
    public int AdventLobbyId { get; set; }
    public int OperationId { get; set; }
    public string? TransactionId { get; set; }
}
