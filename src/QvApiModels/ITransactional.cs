namespace QvApiModels;

/// <summary>A request that names the player's action. Every retry repeats the id, and the server answers a repeat with its first answer.</summary>
public interface ITransactional
{
    string? TransactionId { get; }
}
