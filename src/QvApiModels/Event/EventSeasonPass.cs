namespace QvApiModels.Event;

public sealed class EventSeasonPass
{
    public int GroupNum { get; set; }
    public bool UsingPass { get; set; }
    public int SeasonStep { get; set; }
    public int SeasonPoint { get; set; }
    public List<int>? FreeRewarded { get; set; }
    public List<int>? PaidRewarded { get; set; }
}
