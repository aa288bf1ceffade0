namespace QvApiModels.Advent.Admin;

/// <summary>Sent to the advent service by an administration tool.</summary>
public sealed class AddReserveScheduleRequest
{
    public int Id { get; set; }
    public long PrepareStartAt { get; set; }
    public long SeasonStartAt { get; set; }
    public long RewardStartAt { get; set; }
    public long RewardEndAt { get; set; }
}
