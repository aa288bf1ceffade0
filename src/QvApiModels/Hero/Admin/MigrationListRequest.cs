namespace QvApiModels.Hero.Admin;

/// <summary>Sent to the hero service by an administration tool.</summary>
public sealed class MigrationListRequest : ITransactional
{
    public List<long>? UserIds { get; set; }
    public string? TransactionId { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
