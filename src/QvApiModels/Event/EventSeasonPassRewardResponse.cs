/*
 * Returns the items acquired together with the pass, whose lists show the steps rewarded.
 */
using QvApiModels.Common;

namespace QvApiModels.Event;

/// <summary>The answer to POST /event/season-pass/reward.</summary>
public sealed class EventSeasonPassRewardResponse
{
    public int GroupNum { get; set; }
    public List<RewardItem>? Acquires { get; set; }
    public EventSeasonPass? EventSeasonPass { get; set; }
}
