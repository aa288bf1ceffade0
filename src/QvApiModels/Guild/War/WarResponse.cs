namespace QvApiModels.Guild.War;

/// <summary>The answer to GET /guild/war/.</summary>
public sealed class WarResponse
{
    public long StartTime { get; set; }
    public bool InProcess { get; set; }
    public WarState WarState { get; set; }
    public long EndTime { get; set; }
    public WarGuildInfo? PlayerWarGuildInfo { get; set; }
    public WarGuildInfo? OpponentWarGuildInfo { get; set; }
    public bool PlayerVictory { get; set; }
    public bool ResultConfirm { get; set; }
    public bool IsParticipant { get; set; }
    public long CurrentTime { get; set; }
}
