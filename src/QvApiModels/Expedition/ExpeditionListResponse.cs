namespace QvApiModels.Expedition;

/// <summary>The answer to GET /expedition/list.</summary>
public sealed class ExpeditionListResponse
{
    public List<ExpeditionSlot>? ExpeditionSlots { get; set; }
    public long CurrentTime { get; set; }
}
