namespace QvApiModels.Guild.War;

/// <summary>The body of POST /guild/duel/defender-deck and POST /guild/war/defender-deck.</summary>
public sealed class WarDefenderDeckUpdateRequest
{
    public Deck? Deck { get; set; }
    public List<int>? HeroMetaIds { get; set; }
}
