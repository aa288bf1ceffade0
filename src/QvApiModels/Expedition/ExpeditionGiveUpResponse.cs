namespace QvApiModels.Expedition;

/// <summary>The answer to POST /expedition/give-up.</summary>
public sealed class ExpeditionGiveUpResponse
{
    public List<ExpeditionSlot>? ExpeditionSlots { get; set; }
    public long CurrentTime { get; set; }
}
