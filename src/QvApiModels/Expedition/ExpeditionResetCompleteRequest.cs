namespace QvApiModels.Expedition;

/// <summary>The body of POST /expedition/reset-complete.</summary>
public sealed class ExpeditionResetCompleteRequest
{
    public int SlotId { get; set; }
    public bool IsSkipWaiting { get; set; }
}
