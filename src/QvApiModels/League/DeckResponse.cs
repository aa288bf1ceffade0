namespace QvApiModels.League;

/// <summary>The answer to POST /league/deck/.</summary>
public sealed class DeckResponse
{
    public Deck? Deck { get; set; }
}
