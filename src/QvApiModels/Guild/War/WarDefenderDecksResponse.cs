namespace QvApiModels.Guild.War;

/// <summary>The answer to GET /guild/war/defender-decks.</summary>
public sealed class WarDefenderDecksResponse
{
    public List<Deck>? Decks { get; set; }
}
