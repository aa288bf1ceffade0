namespace QvApiModels.Mission.Private;

/// <summary>Sent to the mission service by another service.</summary>
public sealed class ChangeUserLogRequest
{
    public long UserId;
    public string? LeagueType;
    public int LeagueCount;
}
