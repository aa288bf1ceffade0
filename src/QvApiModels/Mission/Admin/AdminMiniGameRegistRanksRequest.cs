namespace QvApiModels.Mission.Admin;

/// <summary>Sent to the mission service by an administration tool.</summary>
public sealed class AdminMiniGameRegistRanksRequest : AdminMiniGameRequest
{
    public long StartId { get; set; }
    public long EndId { get; set; }
    public long StartPoint { get; set; }
    public bool IsDscending { get; set; }
}
