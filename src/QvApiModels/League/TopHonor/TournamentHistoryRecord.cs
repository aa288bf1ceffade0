namespace QvApiModels.League.TopHonor;

/// <summary>A past season and its winner.</summary>
public sealed class TournamentHistoryRecord
{
    public long Season { get; set; }
    public TournamentParticipant? WinnerParticipant { get; set; }
}
