namespace QvApiModels.Guild.Raid;

/// <summary>The answer to GET /guild/raid/.</summary>
public sealed class RaidResponse
{
    public int AttackCount { get; set; }
    public Raid? Raid { get; set; }
    public List<Rank>? DamageRanks { get; set; }

    /// <summary>In groups; the highest key is shown first.</summary>
    public Dictionary<long, List<History>>? RecentHistories { get; set; }

    public bool Participation { get; set; }
    public long CurrentTime { get; set; }
}
