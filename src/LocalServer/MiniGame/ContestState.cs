namespace LocalServer.MiniGame;

/// <summary>A player's part in the latest run of the mini-game in which they were seen.</summary>
internal sealed class ContestState
{
    public int EventId { get; set; }

    public long Start { get; set; }

    public long Best { get; set; }

    public long Total { get; set; }

    /// <summary>When the play began that has no result yet, or null.</summary>
    public long? PlayStart { get; set; }

    /// <summary>The day of <see cref="Plays"/> and <see cref="PlayRewards"/>.</summary>
    public int Day { get; set; }

    public int Plays { get; set; }

    public int PlayRewards { get; set; }

    public List<int> PointRewardsTaken { get; set; } = [];

    public bool IsRankRewardTaken { get; set; }
}
