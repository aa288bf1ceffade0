namespace QvApiModels.Advent;

/// <summary>A hero who rests after fighting the boss.</summary>
public sealed class HeroLock
{
    public long HeroSlotId { get; set; }
    public long ReleaseAt { get; set; }
}
