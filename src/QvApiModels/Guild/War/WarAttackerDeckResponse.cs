namespace QvApiModels.Guild.War;

public sealed class WarAttackerDeckResponse
{
    public Deck? Deck { get; set; }
}
