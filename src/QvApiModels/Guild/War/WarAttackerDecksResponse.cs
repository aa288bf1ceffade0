namespace QvApiModels.Guild.War;

/// <summary>The answer to GET /guild/war/attacker-decks.</summary>
public sealed class WarAttackerDecksResponse
{
    public List<Deck>? Decks { get; set; }

    /// <summary>Inventory slots of the heroes that have had their attack.</summary>
    public List<long>? UsedHeroes { get; set; }

    public WarMemberState? Opponent { get; set; }

    /// <summary>The user who holds the defender for an attack, or 0.</summary>
    public long LockId { get; set; }
}
