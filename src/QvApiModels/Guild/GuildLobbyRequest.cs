namespace QvApiModels.Guild;

/// <summary>The body of POST /guild/lobby/.</summary>
public sealed class GuildLobbyRequest : ITransactional
{
    public string? TransactionId { get; set; }
}
