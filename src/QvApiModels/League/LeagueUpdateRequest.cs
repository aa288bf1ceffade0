namespace QvApiModels.League;

/// <summary>The progress of a league battle. No endpoint takes it.</summary>
public sealed class LeagueUpdateRequest
{
    public long OpponentId { get; set; }
    public int TurnCount { get; set; }
}
