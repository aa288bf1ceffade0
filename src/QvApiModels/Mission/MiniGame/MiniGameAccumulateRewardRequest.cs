/*
 * Names the event, the group and the reward table a claim is for, along with a transaction id.
 */
using QvApiModels.Event.Enums;

namespace QvApiModels.Mission.MiniGame;

/// <summary>The body of POST /mission/minigame/reward/accumulate.</summary>
public sealed class MiniGameAccumulateRewardRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public int RewardTableId { get; set; }
    public EventType EventType { get; set; }
    public int GroupNum { get; set; }
}
