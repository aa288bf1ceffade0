namespace QvApiModels.League.TopHonor;

/// <summary>The answer to GET /league/top-honor/tournament/match.</summary>
public sealed class TournamentStateResponse
{
    public TopHonorState State { get; set; }

    /// <summary>The units that may not play this season.</summary>
    public List<int>? BanHeroMetaIds { get; set; }

    public List<TournamentParticipant>? Participants { get; set; }
    public List<TournamentMatchRecord>? TournamentMatchRecords { get; set; }
    public List<TournamentBattleRecord>? TournamentBattleRecords { get; set; }

    /// <summary>Where the player's favourite stands in the bracket's first column; below 1 without a vote.</summary>
    public int VotePosition { get; set; } = -1;

    public long TotalVoted { get; set; }
}
