namespace QvApiModels.Hero;

/// <summary>The body of POST /hero/levelup.</summary>
public sealed class LevelupRequest
{
    public long SlotId { get; set; }
    public int LevelupCount { get; set; }
}
