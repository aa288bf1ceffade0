namespace QvApiModels.Advent;

/// <summary>A team that a ranked player used.</summary>
public sealed class AdventRankingDeck
{
    public long BattlePower { get; set; }
    public long Damage { get; set; }
    public List<AdventRankingHero>? Heroes { get; set; }
    public int HelperId { get; set; }
}
