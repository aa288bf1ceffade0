namespace QvApiModels.Campaign;

/// <summary>The answer to POST /campaign/deck/.</summary>
public sealed class DeckResponse
{
    public Deck? Deck { get; set; }
}
