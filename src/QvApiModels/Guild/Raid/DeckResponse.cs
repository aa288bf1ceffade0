namespace QvApiModels.Guild.Raid;

/// <summary>The answer to POST /guild/deck/.</summary>
public sealed class DeckResponse
{
    public Deck? Deck { get; set; }
}
