using QvApiModels.Inventory.Private;

namespace QvApiModels.Reward;

/// <summary>Asks the reward service to grant rewards to many players at once.</summary>
public sealed class BatchRewardRequest : ITransactional
{
    [Required] public string? TransactionId { get; set; }
    [Required] public int MetaVersion { get; set; }
    [Required] public List<UserAndRewardId>? RewardUnits { get; set; }
    [Required] public TransactionReason Reason { get; set; }
}
