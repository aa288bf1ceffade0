namespace QvApiModels.Hero.Admin;

/// <summary>Sent to the hero service by an administration tool.</summary>
public sealed class MigrationRequest : ITransactional
{
    public long StartUserId { get; set; }
    public long EndUserId { get; set; }
    public string? TransactionId { get; set; }
}
