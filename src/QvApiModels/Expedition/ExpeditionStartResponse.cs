namespace QvApiModels.Expedition;

/// <summary>The answer to POST /expedition/start.</summary>
public sealed class ExpeditionStartResponse
{
    public List<ExpeditionSlot>? ExpeditionSlots { get; set; }
    public long CurrentTime { get; set; }
}
