namespace QvApiModels.League.TopHonor;

/// <summary>A round of the tournament, and a column of its bracket.</summary>
public enum TournamentLevel
{
    Undefined = 0,
    Tournament16 = 1,
    Tournament8 = 2,
    Tournament4 = 3,
    TournamentFinal = 4,
    TournamentWin = 5,
}
