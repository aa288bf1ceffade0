namespace QvApiModels.Advent;

public sealed class AdventRankingHero
{
    public int UnitMetaId { get; set; }
    public int Level { get; set; }
}
