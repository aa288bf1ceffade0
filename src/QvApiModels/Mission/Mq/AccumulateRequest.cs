/*
 * Bundles one user's MissionObject entries under a single transaction id.
 */
namespace QvApiModels.Mission.Mq;

/// <summary>A queued message for the mission service.</summary>
public sealed class AccumulateRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public long UserId { get; set; }
    public int region { get; set; }
    public List<MissionObject>? Objects { get; set; }

    /// <summary>
    /// Only the listed properties are named for the text, so region is left out and a new property
    /// must be added here to appear.
    /// </summary>
    public override string ToString() => TextForm.WithCommas(this, nameof(TransactionId), nameof(UserId), nameof(Objects));
}
