namespace QvApiModels.Expedition;

/// <summary>The answer to POST /expedition/reset.</summary>
public sealed class ExpeditionResetResponse
{
    public List<ExpeditionSlot>? ExpeditionSlots { get; set; }
    public long CurrentTime { get; set; }
}
