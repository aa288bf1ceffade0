namespace QvApiModels.League.TopHonor;

public enum TournamentLevel
{
    Undefined = 0,
    Tournament16 = 1,
    Tournament8 = 2,
    Tournament4 = 3,
    TournamentFinal = 4,
    TournamentWin = 5,
}
