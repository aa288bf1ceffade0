namespace QvApiModels.Helper;

public sealed class AdventDeckResponse
{
    public long BattlePower { get; set; }
    public List<AdventHero>? AdventHeroes { get; set; }
}
