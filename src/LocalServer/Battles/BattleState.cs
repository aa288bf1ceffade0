using QvMetaTable.Defines;

namespace LocalServer.Battles;

/// <summary>A player's recently used decks and last battle in every mode.</summary>
internal sealed class BattleState
{
    /// <summary>The last one first.</summary>
    public Dictionary<GameMode, List<Lineup>> Decks { get; set; } = [];

    public Dictionary<GameMode, BattleTicket> Tickets { get; set; } = [];

    public Lineup Keep(GameMode mode, Lineup deck)
    {
        Decks[mode] = deck.Before(Decks.GetValueOrDefault(mode, []));
        return deck;
    }
}
