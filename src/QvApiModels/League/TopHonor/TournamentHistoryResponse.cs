namespace QvApiModels.League.TopHonor;

/// <summary>The answer to GET /league/top-honor/tournament/match/history.</summary>
public sealed class TournamentHistoryResponse
{
    public List<TournamentHistoryRecord>? TournamentHistoryRecords { get; set; }
}
