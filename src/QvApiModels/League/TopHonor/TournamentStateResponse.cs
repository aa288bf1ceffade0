namespace QvApiModels.League.TopHonor;

/// <summary>The answer to GET /league/top-honor/tournament/match.</summary>
public sealed class TournamentStateResponse
{
    public TopHonorState State { get; set; }
    public List<int>? BanHeroMetaIds { get; set; }
    public List<TournamentParticipant>? Participants { get; set; }
    public List<TournamentMatchRecord>? TournamentMatchRecords { get; set; }
    public List<TournamentBattleRecord>? TournamentBattleRecords { get; set; }
    public int VotePosition { get; set; } = -1;
    public long TotalVoted { get; set; }
}
