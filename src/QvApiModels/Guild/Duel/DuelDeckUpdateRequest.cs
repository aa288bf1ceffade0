namespace QvApiModels.Guild.Duel;

/// <summary>The body of POST /guild/duel/attacker-deck.</summary>
public sealed class DuelDeckUpdateRequest
{
    public Deck? Deck { get; set; }
}
