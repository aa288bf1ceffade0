namespace QvApiModels.League.TopHonor;

/// <summary>The answer to PUT /league/top-honor/tournament/match/betting/{0} and DELETE /league/top-honor/tournament/match/betting/{0}.</summary>
public sealed class BettingUpdateResponse
{
    public List<TournamentParticipant>? Participants { get; set; }

    /// <summary>Where the player's favourite stands in the bracket's first column; below 1 without a vote.</summary>
    public int VotePosition { get; set; } = -1;

    public long TotalVoted { get; set; }
}
