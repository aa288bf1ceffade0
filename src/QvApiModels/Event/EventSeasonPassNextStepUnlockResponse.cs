/*
 * Reports what the unlock consumed beside the points and the state of the event's pass.
 */
using QvApiModels.Common;

namespace QvApiModels.Event;

/// <summary>The answer to POST /event/season-pass/unlock.</summary>
public sealed class EventSeasonPassNextStepUnlockResponse
{
    public int MetaId { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public int SeasonPassPoint { get; set; }
    public EventSeasonPass? EventSeasonPass { get; set; }
}
