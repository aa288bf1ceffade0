namespace QvApiModels.Advent.Admin;

/// <summary>The advent service's answer to an administration tool.</summary>
public sealed class AdventReservedScheduleResponse
{
    public List<AdventReservedSchedule>? ReservedSchedules { get; set; }
}
