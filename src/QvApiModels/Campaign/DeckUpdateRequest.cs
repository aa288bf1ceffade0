namespace QvApiModels.Campaign;

/// <summary>The body of POST /campaign/deck/.</summary>
public sealed class DeckUpdateRequest
{
    public Deck? Deck { get; set; }
    public List<int>? HeroMetaIds { get; set; }
}
