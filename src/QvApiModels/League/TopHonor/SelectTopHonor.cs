namespace QvApiModels.League.TopHonor;

public sealed class SelectTopHonor
{
    public TopHonorState TopHonorState { get; set; }
    public long StartAt { get; set; }
    public long EndAt { get; set; }
    public bool Participate { get; set; }
    public long LeaguePoint { get; set; }
    public long LeagueDefDeckBattlePower { get; set; }
    public bool TournamentParticipate { get; set; }
    public TournamentLevel TournamentLevel { get; set; }
    public bool TournamentWin { get; set; }
    public long TournamentPoint { get; set; }
    public int TournamentCount { get; set; }
    public int TournamentMaxCount { get; set; }
    public List<KeyValuePair<int, long>>? TournamentDefTeamDeckBattlePowers { get; set; } = [];
    public TournamentLevel TournamentVoteUserLevel { get; set; }
    public bool TournamentVote { get; set; }
    public bool TournamentVoteWin { get; set; }
    public string? TournamentVoteNickname { get; set; }
}
