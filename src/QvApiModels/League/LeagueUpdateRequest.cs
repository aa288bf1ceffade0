namespace QvApiModels.League;

public sealed class LeagueUpdateRequest
{
    public long OpponentId { get; set; }
    public int TurnCount { get; set; }
}
