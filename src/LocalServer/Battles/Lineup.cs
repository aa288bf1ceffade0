using System.Diagnostics.CodeAnalysis;
using LocalServer.Heroes;
using QvApiModels.Common;
using QvApiModels.Hero;

namespace LocalServer.Battles;

/// <summary>A deck. Every mode has a record of its own for it on the wire, all of this shape.</summary>
/// <param name="HeroIds">Slot ids by position; 0 for an empty one.</param>
internal sealed record Lineup(string? Name, List<long>? HeroIds, int HelperId)
{
    private const int LongestName = 40;
    private const int MostRecent = 5;

    public static Lineup? Of(IDeck? deck) => deck == null ? null : new Lineup(deck.Name, deck.HeroIds?.ToList(), deck.HelperId);

    /// <summary>
    /// A list of recently used decks with this one first. The same team with another name or helper takes the place of its older self, and one
    /// that was never finished is forgotten.
    /// </summary>
    public List<Lineup> Before(IEnumerable<Lineup> older) =>
        [this, .. older.Where(deck => !deck.HeroIds!.Contains(0) && !deck.HeroIds.SequenceEqual(HeroIds!)).Take(MostRecent - 1)];

    /// <summary>
    /// The one check of decks that a client sent, for all modes: five positions with different heroes of the player's, and a helper of theirs or none.
    /// </summary>
    /// <param name="unitIds">The units that the client takes the heroes for, where it says so: 0 for an empty position.</param>
    /// <param name="mayHaveGaps">Whether positions may be empty, as in a deck that is only kept.</param>
    public static void Check([NotNull] Lineup? deck, Player player, List<int>? unitIds, int refusalCode, bool mayHaveGaps)
    {
        Refusal.Unless(deck?.HeroIds?.Count == Roster.DeckSize, refusalCode, "A deck has five positions.");
        Refusal.If(deck.Name?.Length > LongestName, refusalCode, "The deck's name is too long.");
        Refusal.Unless(deck.HelperId == 0 || player.Heroes.HasHelper(deck.HelperId), refusalCode, "The helper is not the player's.");

        List<long> slots = deck.HeroIds.FindAll(id => id != 0);
        Refusal.If(slots.Count < Roster.DeckSize && !mayHaveGaps, refusalCode, "A position is empty.");
        Refusal.If(slots.Distinct().Count() < slots.Count, refusalCode, "A hero stands twice.");
        List<HeroInventoryUnitWithCostume> heroes = slots.ConvertAll(id => player.Heroes.Find(id) ?? throw new Refusal(refusalCode, "A hero is not the player's."));
        bool isAsClaimed = unitIds == null || unitIds.SequenceEqual(deck.HeroIds.Select(id => heroes.Find(hero => hero.Id == id)?.UnitMetaId ?? 0));
        Refusal.Unless(isAsClaimed, refusalCode, "The heroes are not those of the slots.");
    }

    public TDeck As<TDeck>() where TDeck : IDeck, new() => new() { Name = Name, HeroIds = HeroIds?.ToList(), HelperId = HelperId };
}
