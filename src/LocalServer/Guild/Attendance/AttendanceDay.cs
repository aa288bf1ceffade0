using LocalServer.Inventory;
using QvApiModels.InGameVerifier;

namespace LocalServer.Guild.Attendance;

/// <summary>A player's daily puzzle. It is theirs, not their guild's, so changing guilds brings no second one.</summary>
internal sealed class AttendanceDay
{
    public int Day { get; set; }

    public uint Seed { get; set; }

    /// <summary>The moves that the day starts with; 0 until the board has been opened.</summary>
    public int Moves { get; set; }

    public List<InGameStep> Steps { get; set; } = [];

    public int BlockCount { get; set; }

    public int MovesLeft { get; set; }

    public bool IsRewarded { get; set; }

    /// <summary>What the last unfinished day has earned, which went by mail.</summary>
    public List<Goods> Mailed { get; set; } = [];

    public long MailedAt { get; set; }

    public bool HasSeenMailed { get; set; } = true;
}
