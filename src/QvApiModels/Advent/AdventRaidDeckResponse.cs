namespace QvApiModels.Advent;

/// <summary>The answer to GET /advent/deck/raid/{0}.</summary>
public sealed class AdventRaidDeckResponse
{
    public List<Deck>? Decks { get; set; }
    public List<HeroLock>? HeroLocks { get; set; }
    public List<HelperLock>? HelperLocks { get; set; }
}
