namespace QvApiModels.League;

/// <summary>A player's wins and seasons of all time.</summary>
public sealed class LeagueRecord
{
    public int AccWinCount { get; set; }
    public long UserId { get; set; }
    public List<SeasonRecord>? SeasonRecords { get; set; }
}
