using QvApiModels.Inventory.Private;

namespace QvApiModels.Reward;

/// <summary>Asks the reward service, from another service, to grant a reward and take a price in one transaction.</summary>
public sealed class GetRewardRequest : ITransactional
{
    [Required] public string? TransactionId { get; set; }
    [Required] public int RewardId { get; set; }
    public int? Multiplier { get; set; }
    public TransactionItem[]? Consumes { get; set; }
    public TransactionReason Reason { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
