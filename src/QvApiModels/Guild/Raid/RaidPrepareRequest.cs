namespace QvApiModels.Guild.Raid;

/// <summary>The body of POST /guild/raid/battle/prepare.</summary>
public sealed class RaidPrepareRequest
{
    public int RaidBossId { get; set; }
    public int MonsterId { get; set; }
    public Deck? Deck { get; set; }
}
