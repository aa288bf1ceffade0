namespace QvApiModels.Guild.Duel;

/// <summary>The answer to POST /guild/duel/attacker-deck and POST /guild/duel/defender-deck.</summary>
public sealed class DuelUpdateDecksResponse
{
    public Deck? Deck { get; set; }
}
