namespace QvApiModels.Expedition;

/// <summary>The body of POST /expedition/reset.</summary>
public sealed class ExpeditionResetRequest
{
    public int SlotId { get; set; }
}
