/*
 * Claims the ranking reward of one event group; unlike MiniGameAccumulateRewardRequest it names no
 * reward table.
 */
using QvApiModels.Event.Enums;

namespace QvApiModels.Mission.MiniGame;

/// <summary>The body of POST /mission/minigame/reward/rank.</summary>
public sealed class MiniGameRankRewardRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public EventType EventType { get; set; }
    public int GroupNum { get; set; }
}
