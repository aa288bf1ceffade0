using QvMetaTable.Defines;

namespace LocalServer.Battles;

/// <summary>A player's recently used decks and last battle in every mode.</summary>
internal sealed class BattleState
{
    private const int DecksKept = 5;

    /// <summary>The last one first.</summary>
    public Dictionary<GameMode, List<Lineup>> Decks { get; set; } = [];

    public Dictionary<GameMode, BattleTicket> Tickets { get; set; } = [];

    /// <summary>The same team under another name, or with another helper, takes the place of its older self.</summary>
    public Lineup Keep(GameMode mode, Lineup deck)
    {
        IEnumerable<Lineup> others = Decks.GetValueOrDefault(mode, []).Where(kept => !kept.HeroIds!.SequenceEqual(deck.HeroIds!));
        Decks[mode] = [deck, .. others.Take(DecksKept - 1)];
        return deck;
    }
}
