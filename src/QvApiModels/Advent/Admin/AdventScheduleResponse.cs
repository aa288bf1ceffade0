namespace QvApiModels.Advent.Admin;

/// <summary>The advent service's answer to an administration tool.</summary>
public sealed class AdventScheduleResponse
{
    public List<AdventSchedule>? Advents { get; set; }
}
