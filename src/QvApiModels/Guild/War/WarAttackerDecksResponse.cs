namespace QvApiModels.Guild.War;

/// <summary>The answer to GET /guild/war/attacker-decks.</summary>
public sealed class WarAttackerDecksResponse
{
    public List<Deck>? Decks { get; set; }
    public List<long>? UsedHeroes { get; set; }
    public WarMemberState? Opponent { get; set; }
    public long LockId { get; set; }
}
