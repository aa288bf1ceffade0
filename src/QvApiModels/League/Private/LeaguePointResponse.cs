namespace QvApiModels.League.Private;

/// <summary>The league service's answer to another service.</summary>
public sealed class LeaguePointResponse
{
    public List<UserLeaguePoint>? UserLeaguePoints { get; set; }
}
