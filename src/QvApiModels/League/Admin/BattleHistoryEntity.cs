namespace QvApiModels.League.Admin;

/// <summary>Data of the league service as an administration tool sees it.</summary>
public sealed class BattleHistoryEntity
{
    public string? HashKey { get; set; }
    public long EpochTime { get; set; }
    public long Season { get; set; }
    public long UserId { get; set; }
    public long OpponentUserId { get; set; }
    public bool Win { get; set; }
    public int LeagueScore { get; set; }
    public int OpponentLeagueScore { get; set; }
    public int DeltaScore { get; set; }
    public int OpponentDeltaScore { get; set; }
    public List<int>? FateIds { get; set; }
    public DateTime CreatedAt { get; set; }
}
