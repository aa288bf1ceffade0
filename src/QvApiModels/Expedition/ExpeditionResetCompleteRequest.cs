namespace QvApiModels.Expedition;

/// <summary>The body of POST /expedition/reset-complete.</summary>
public sealed class ExpeditionResetCompleteRequest
{
    public int SlotId { get; set; }

    /// <summary>Pay to end the wait now.</summary>
    public bool IsSkipWaiting { get; set; }
}
