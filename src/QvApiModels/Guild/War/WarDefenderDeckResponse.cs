namespace QvApiModels.Guild.War;

/// <summary>The answer to POST /guild/war/defender-deck.</summary>
public sealed class WarDefenderDeckResponse
{
    public Deck? Deck { get; set; }
}
