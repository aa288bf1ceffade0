namespace QvApiModels.League.TopHonor;

public sealed class TournamentHistoryRecord
{
    public long Season { get; set; }
    public TournamentParticipant? WinnerParticipant { get; set; }
}
