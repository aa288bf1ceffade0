namespace QvApiModels.League;

public sealed class LeagueRecord
{
    public int AccWinCount { get; set; }
    public long UserId { get; set; }
    public List<SeasonRecord>? SeasonRecords { get; set; }
}
