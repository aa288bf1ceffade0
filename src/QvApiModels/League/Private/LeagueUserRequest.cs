namespace QvApiModels.League.Private;

/// <summary>Sent to the league service by another service.</summary>
public sealed class LeagueUserRequest
{
    public List<long>? UserIds;
}
