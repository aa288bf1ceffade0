namespace QvApiModels.Tavern;

/// <summary>The answer to GET /tavern/gacha/list/{0}.</summary>
public sealed class GachaSchedule
{
    public List<GachaScheduleData>? OpenSchedules { get; set; }
    public List<GachaScheduleData>? NextSchedules { get; set; }
}
