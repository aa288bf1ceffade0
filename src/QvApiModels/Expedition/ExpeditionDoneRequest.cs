namespace QvApiModels.Expedition;

/// <summary>The body of POST /expedition/Done.</summary>
public sealed class ExpeditionDoneRequest
{
    public int SlotId { get; set; }
    public bool IsSkipWaiting { get; set; }
}
