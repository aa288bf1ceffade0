using QvApiModels.Inventory.Private;

namespace QvApiModels.Reward;

public sealed class BatchRewardRequest : ITransactional
{
    [Required] public string? TransactionId { get; set; }
    [Required] public int MetaVersion { get; set; }
    [Required] public List<UserAndRewardId>? RewardUnits { get; set; }
    [Required] public TransactionReason Reason { get; set; }
}
