namespace QvApiModels.Expedition;

/// <summary>The body of POST /expedition/start.</summary>
public sealed class ExpeditionStartRequest
{
    public int SlotId { get; set; }
    public List<int>? HeroMetaIds { get; set; }
    public List<int>? HelperIds { get; set; }
}
