namespace LocalServer.Guild;

/// <summary>Where a real player stands with guilds. Times are Unix milliseconds.</summary>
internal sealed class GuildSeat
{
    /// <summary>0 without a guild.</summary>
    public long GuildId { get; set; }

    /// <summary>The guilds that may still answer an application.</summary>
    public List<long> AppliedTo { get; set; } = [];

    public long MayJoinAt { get; set; }

    /// <summary>Until the player has seen the notice.</summary>
    public bool WasKicked { get; set; }

    public bool HasSeenTutorial { get; set; }

    /// <summary>The last sign of life of the player's client.</summary>
    public long SeenAt { get; set; }

    /// <summary>The last week whose ranking reward was taken, in whatever guild.</summary>
    public int RankRewardWeek { get; set; }

    /// <summary>The last raid that paid, in whatever guild.</summary>
    public long LastPaidRaid { get; set; }

    /// <summary>The last war that the player was listed for: nobody fights for two guilds in one.</summary>
    public long WarSeason { get; set; }

    /// <summary>The defender of the player's last war battle, the only one about whom reports are taken.</summary>
    public long LastWarFoe { get; set; }
}
