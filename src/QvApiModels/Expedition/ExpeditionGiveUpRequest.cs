namespace QvApiModels.Expedition;

/// <summary>The body of POST /expedition/give-up.</summary>
public sealed class ExpeditionGiveUpRequest
{
    public int SlotId { get; set; }
}
