namespace QvApiModels.League.Private;

/// <summary>The league service's answer to another service.</summary>
public sealed class LeagueUserResponse
{
    public List<LeagueRecord>? LeagueRecordList { get; set; }
}
