namespace QvApiModels.Advent.Admin;

/// <summary>Travels in <see cref="AdminAdventDeckResponse"/>.</summary>
public sealed class AdventHeroLock
{
    public long HeroSlotId { get; set; }
    public long ReleaseAt { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
