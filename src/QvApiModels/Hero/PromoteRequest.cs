namespace QvApiModels.Hero;

/// <summary>The body of POST /hero/promote.</summary>
public sealed class PromoteRequest
{
    public long SlotId { get; set; }
}
