namespace QvApiModels.Hero;

/// <summary>The body of POST /hero/awake.</summary>
public sealed class AwakeRequest
{
    public long SlotId { get; set; }
}
