namespace QvApiModels.Advent;

/// <summary>A hero of such a team.</summary>
public sealed class AdventRankingHero
{
    public int UnitMetaId { get; set; }
    public int Level { get; set; }
}
