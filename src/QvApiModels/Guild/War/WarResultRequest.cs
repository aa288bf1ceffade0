namespace QvApiModels.Guild.War;

/// <summary>The body of POST /guild/war/result.</summary>
public sealed class WarResultRequest : ITransactional
{
    public string? TransactionId { get; set; }
}
