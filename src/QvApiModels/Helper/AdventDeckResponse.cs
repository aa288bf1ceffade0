namespace QvApiModels.Helper;

/// <summary>The answer to <see cref="AdventDeckRequest"/>.</summary>
public sealed class AdventDeckResponse
{
    public long BattlePower { get; set; }
    public List<AdventHero>? AdventHeroes { get; set; }
}
