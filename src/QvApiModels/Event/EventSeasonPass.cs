namespace QvApiModels.Event;

/// <summary>The player's state in an event's own pass, with the steps taken on each track.</summary>
public sealed class EventSeasonPass
{
    public int GroupNum { get; set; }

    /// <summary>The player holds the paid pass.</summary>
    public bool UsingPass { get; set; }

    public int SeasonStep { get; set; }
    public int SeasonPoint { get; set; }
    public List<int>? FreeRewarded { get; set; }
    public List<int>? PaidRewarded { get; set; }
}
