namespace QvApiModels.SkyIsland;

/// <summary>The answer to GET /skyisland/deck/decks.</summary>
public sealed class DecksResponse
{
    public List<Deck>? Decks { get; set; }
}
