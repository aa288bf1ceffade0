/*
 * Returns the slots after a completed reset, with Consumes for a wait that was paid off.
 */
using QvApiModels.Common;

namespace QvApiModels.Expedition;

/// <summary>The answer to POST /expedition/reset-complete.</summary>
public sealed class ExpeditionResetCompleteResponse
{
    public List<ExpeditionSlot>? ExpeditionSlots { get; set; }
    public long CurrentTime { get; set; }
    public List<RewardItem>? Consumes { get; set; }
}
