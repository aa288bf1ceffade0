namespace QvApiModels.League;

/// <summary>The answer to GET /league/deck/decks.</summary>
public sealed class DecksResponse
{
    public List<Deck>? Decks { get; set; }
}
