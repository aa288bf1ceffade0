namespace QvApiModels.SkyIsland;

/// <summary>The body of POST /skyisland/deck/.</summary>
public sealed class DeckUpdateRequest
{
    public Deck? Deck { get; set; }

    /// <summary>Unit ids, not inventory slots. Beside a deck they follow its places, with 0 for an empty one.</summary>
    public List<int>? HeroMetaIds { get; set; }
}
