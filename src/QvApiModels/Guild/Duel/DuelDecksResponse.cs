namespace QvApiModels.Guild.Duel;

/// <summary>The answer to GET /guild/duel/attacker-decks and GET /guild/duel/defender-decks.</summary>
public sealed class DuelDecksResponse
{
    public List<Deck>? Decks { get; set; }
}
