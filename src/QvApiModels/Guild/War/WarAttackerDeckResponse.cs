namespace QvApiModels.Guild.War;

/// <summary>A stored attack team. No endpoint answers with it.</summary>
public sealed class WarAttackerDeckResponse
{
    public Deck? Deck { get; set; }
}
