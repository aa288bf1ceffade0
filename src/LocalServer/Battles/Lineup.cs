using QvApiModels.Common;

namespace LocalServer.Battles;

/// <summary>A deck. Every mode has a record of its own for it on the wire, all of this shape.</summary>
/// <param name="HeroIds">Slot ids by position; 0 for an empty one.</param>
internal sealed record Lineup(string? Name, List<long>? HeroIds, int HelperId)
{
    public static Lineup? Of(IDeck? deck) => deck == null ? null : new Lineup(deck.Name, deck.HeroIds?.ToList(), deck.HelperId);

    public TDeck As<TDeck>() where TDeck : IDeck, new() => new() { Name = Name, HeroIds = HeroIds?.ToList(), HelperId = HelperId };
}
