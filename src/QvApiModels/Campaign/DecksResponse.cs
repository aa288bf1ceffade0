namespace QvApiModels.Campaign;

/// <summary>The answer to GET /campaign/deck/decks.</summary>
public sealed class DecksResponse
{
    public List<Deck>? Decks { get; set; }
}
