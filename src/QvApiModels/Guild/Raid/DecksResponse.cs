namespace QvApiModels.Guild.Raid;

/// <summary>The answer to GET /guild/deck/decks.</summary>
public sealed class DecksResponse
{
    public List<Deck>? Decks { get; set; }
}
