namespace QvApiModels.Advent.Admin;

/// <summary>Sent to the advent service by an administration tool.</summary>
public sealed class AdminAdventDeckRequest
{
    public long UserId { get; set; }
    public int AdventLobbyId { get; set; }
    public int SeasonId { get; set; }
    public bool LockRemove { get; set; }
}
