namespace QvApiModels.SkyIsland;

/// <summary>The answer to POST /skyisland/deck/.</summary>
public sealed class DeckResponse
{
    public Deck? Deck { get; set; }
}
