namespace QvApiModels.Advent.Admin;

/// <summary>Sent to the advent service by an administration tool.</summary>
public sealed class DeleteReserveScheduleRequest
{
    public int AdventLobbyId { get; set; }
    public long Season { get; set; }
}
