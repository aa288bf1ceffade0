namespace QvApiModels.Expedition;

/// <summary>The body of POST /expedition/Done.</summary>
public sealed class ExpeditionDoneRequest
{
    public int SlotId { get; set; }

    /// <summary>Pay to end the wait now.</summary>
    public bool IsSkipWaiting { get; set; }
}
