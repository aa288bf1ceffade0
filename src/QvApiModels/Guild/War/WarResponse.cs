namespace QvApiModels.Guild.War;

/// <summary>The answer to GET /guild/war/.</summary>
public sealed class WarResponse
{
    public long StartTime { get; set; }

    /// <summary>The server is still working the war out; the rest means nothing yet.</summary>
    public bool InProcess { get; set; }

    public WarState WarState { get; set; }

    /// <summary>Of the present state.</summary>
    public long EndTime { get; set; }

    public WarGuildInfo? PlayerWarGuildInfo { get; set; }
    public WarGuildInfo? OpponentWarGuildInfo { get; set; }
    public bool PlayerVictory { get; set; }
    public bool ResultConfirm { get; set; }
    public bool IsParticipant { get; set; }
    public long CurrentTime { get; set; }
}
