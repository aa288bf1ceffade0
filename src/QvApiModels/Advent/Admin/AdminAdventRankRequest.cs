namespace QvApiModels.Advent.Admin;

/// <summary>Sent to the advent service by an administration tool.</summary>
public sealed class AdminAdventRankRequest
{
    public long UserId { get; set; }
    public int AdventLobbyId { get; set; }
    public int SeasonId { get; set; }
    public long OperationPoint { get; set; }
    public int DeckCount { get; set; }
}
