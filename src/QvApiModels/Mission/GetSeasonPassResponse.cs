namespace QvApiModels.Mission;

/// <summary>The answer to GET /mission/season-pass/.</summary>
public sealed class GetSeasonPassResponse : GetCompactSeasonPassResponse
{
    public Dictionary<int, SeasonPointReward>? SeasonPointRewards { get; set; }
    public int MaxSeasonPoint { get; set; }
    public int SeasonStep { get; set; }
    public int SeasonPoint { get; set; }

    /// <summary>Progress towards the reward that can be earned again and again.</summary>
    public int RepeatPoint { get; set; }

    public long CurrentTime { get; set; }
    public long StartAt { get; set; }
    public long EndAt { get; set; }
}
