namespace QvApiModels.League.Admin;

/// <summary>Data of the league service as an administration tool sees it.</summary>
public sealed class SeasonEntity
{
    public string? HashKey { get; set; }
    public long Season { get; set; }
    public long PrepareDay { get; set; }
    public long LeagueDay { get; set; }
    public long BettingDay { get; set; }
    public long Tournament16Day { get; set; }
    public long Tournament8Day { get; set; }
    public long Tournament4Day { get; set; }
    public long TournamentFinalDay { get; set; }
    public long TournamentEndDay { get; set; }
    public int RewardGroupId { get; set; }
}
