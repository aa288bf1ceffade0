namespace QvApiModels.Advent;

public sealed class HeroLock
{
    public long HeroSlotId { get; set; }
    public long ReleaseAt { get; set; }
}
