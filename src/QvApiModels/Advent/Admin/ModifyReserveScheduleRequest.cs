namespace QvApiModels.Advent.Admin;

/// <summary>Sent to the advent service by an administration tool.</summary>
public sealed class ModifyReserveScheduleRequest
{
    public int AdventLobbyId { get; set; }
    public long Season { get; set; }
    public long PrepareStartAt { get; set; }
    public long SeasonStartAt { get; set; }
    public long RewardStartAt { get; set; }
    public long RewardEndAt { get; set; }
}
