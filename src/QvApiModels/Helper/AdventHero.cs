namespace QvApiModels.Helper;

public sealed class AdventHero
{
    public int UnitMetaId { get; set; }
    public int Level { get; set; }
}
