namespace QvApiModels.Advent.Admin;

/// <summary>Travels in <see cref="AdventReservedScheduleResponse"/>.</summary>
public sealed class AdventReservedSchedule
{
    public int AdventLobbyId { get; set; }
    public long Season { get; set; }
    public long PrepareStartAt { get; set; }
    public long SeasonStartAt { get; set; }
    public long RewardStartAt { get; set; }
    public long RewardEndAt { get; set; }
}
