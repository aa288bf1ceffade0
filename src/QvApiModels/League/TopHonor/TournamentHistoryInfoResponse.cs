namespace QvApiModels.League.TopHonor;

/// <summary>The answer to GET /league/top-honor/tournament/match/history/info/{0}.</summary>
public sealed class TournamentHistoryInfoResponse
{
    /// <summary>The units that may not play this season.</summary>
    public List<int>? BanHeroMetaIds { get; set; }

    public List<TournamentParticipant>? Participants { get; set; }
    public List<TournamentMatchRecord>? TournamentMatchRecords { get; set; }
}
