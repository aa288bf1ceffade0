namespace QvApiModels.Tavern;

/// <summary>The draws of one kind that are open and that are to come.</summary>
public sealed class GachaSchedule
{
    public List<GachaScheduleData>? OpenSchedules { get; set; }
    public List<GachaScheduleData>? NextSchedules { get; set; }
}
