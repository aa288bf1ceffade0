namespace QvApiModels.Guild.War;

/// <summary>The body of POST /guild/duel/defender-deck and POST /guild/war/defender-deck.</summary>
public sealed class WarDefenderDeckUpdateRequest
{
    public Deck? Deck { get; set; }

    /// <summary>Unit ids, not inventory slots. Beside a deck they follow its places, with 0 for an empty one.</summary>
    public List<int>? HeroMetaIds { get; set; }
}
