using LocalServer.Battles;
using QvApiModels.Advent;

namespace LocalServer.Advent;

/// <summary>Between the advent's decks on the wire and those that the server keeps. Both ways give a copy.</summary>
internal static class AdventDecks
{
    public static Lineup? ToLineup(this Deck? deck) => deck == null ? null : new Lineup(deck.Name, deck.HeroIds?.ToList(), deck.HelperId);

    public static Deck ToAdventDeck(this Lineup deck) => new() { Name = deck.Name, HeroIds = deck.HeroIds?.ToList(), HelperId = deck.HelperId };
}
