/*
 * Keeps rewards for the clear apart from those for a level-up, so a reader must handle both lists.
 * Each list, CurrentClearedStage and ExpReward may be null.
 */
using QvApiModels.Common;

namespace QvApiModels.Campaign;

/// <summary>The answer to POST /campaign/stage/clear.</summary>
public sealed class StageClearResponse
{
    public int StageId { get; set; }
    public Stage? CurrentClearedStage { get; set; }
    public bool Verified { get; set; }
    public string? TransactionId { get; set; }
    public List<RewardItem>? ClearAcquires { get; set; }
    public List<RewardItem>? LevelUpAcquires { get; set; }
    public List<ItemCapacity>? LevelUpItemCapacities { get; set; }
    public RewardExp? ExpReward { get; set; }
}
