namespace QvApiModels.League.Admin;

/// <summary>Sent to the league service by an administration tool.</summary>
public sealed class ModifyTopHonorSeasonRequest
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

    public override string ToString() => TextForm.WithCommas(this);
}
