namespace QvApiModels.Expedition;

/// <summary>The answer to GET /expedition/list.</summary>
public sealed class ExpeditionListResponse
{
    public List<ExpeditionSlot>? ExpeditionSlots { get; set; }

    /// <summary>Unix seconds, in the other answers of expeditions too.</summary>
    public long CurrentTime { get; set; }
}
