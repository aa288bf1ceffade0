namespace QvApiModels.SkyIsland;

/// <summary>The body of POST /skyisland/deck/.</summary>
public sealed class DeckUpdateRequest
{
    public Deck? Deck { get; set; }
    public List<int>? HeroMetaIds { get; set; }
}
