using QvApiModels.Common;

namespace LocalServer.Battles;

/// <summary>A deck. Every mode has a record of its own for it on the wire, all of this shape.</summary>
/// <param name="HeroIds">Slot ids by position; 0 for an empty one.</param>
internal sealed record Lineup(string? Name, List<long>? HeroIds, int HelperId)
{
    private const int MostRecent = 5;

    public static Lineup? Of(IDeck? deck) => deck == null ? null : new Lineup(deck.Name, deck.HeroIds?.ToList(), deck.HelperId);

    /// <summary>
    /// A list of recently used decks with this one first. The same team with another name or helper takes the place of its older self, and one
    /// that was never finished is forgotten.
    /// </summary>
    public List<Lineup> Before(IEnumerable<Lineup> older) =>
        [this, .. older.Where(deck => !deck.HeroIds!.Contains(0) && !deck.HeroIds.SequenceEqual(HeroIds!)).Take(MostRecent - 1)];

    public TDeck As<TDeck>() where TDeck : IDeck, new() => new() { Name = Name, HeroIds = HeroIds?.ToList(), HelperId = HelperId };
}
