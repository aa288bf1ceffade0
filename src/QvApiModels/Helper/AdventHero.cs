namespace QvApiModels.Helper;

/// <summary>A hero in <see cref="AdventDeckResponse"/>.</summary>
public sealed class AdventHero
{
    public int UnitMetaId { get; set; }
    public int Level { get; set; }
}
