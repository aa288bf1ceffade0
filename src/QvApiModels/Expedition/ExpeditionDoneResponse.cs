/*
 * Combines the slots, diary, result and items of a finished expedition; Consumes stands beside
 * Acquires because the request can pay to skip the wait.
 */
using QvApiModels.Common;

namespace QvApiModels.Expedition;

/// <summary>The answer to POST /expedition/Done.</summary>
public sealed class ExpeditionDoneResponse
{
    public List<ExpeditionSlot>? ExpeditionSlots { get; set; }
    public long CurrentTime { get; set; }
    public ExpeditionDiary? Diary { get; set; }
    public ExpeditionResultView? ResultView { get; set; }
    public List<RewardItem>? Acquires { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public int ExpeditionMetaId { get; set; }
}
