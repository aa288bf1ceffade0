namespace QvApiModels.Advent.Admin;

/// <summary>Sent to the advent service by an administration tool.</summary>
public sealed class AdminAdventBattleRequest
{
    public long UserId { get; set; }
    public int AdventId { get; set; }
    public int Season { get; set; }
}
