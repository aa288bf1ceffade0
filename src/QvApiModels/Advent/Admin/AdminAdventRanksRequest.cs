namespace QvApiModels.Advent.Admin;

/// <summary>Sent to the advent service by an administration tool.</summary>
public sealed class AdminAdventRanksRequest
{
    public long StartId { get; set; }
    public long EndId { get; set; }
    public int AdventLobbyId { get; set; }
    public int SeasonId { get; set; }
    public int StartPoint { get; set; }
    public int DeckCount { get; set; }
    public bool IsDscending { get; set; }
}
