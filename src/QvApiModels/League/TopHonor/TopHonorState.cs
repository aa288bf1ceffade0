namespace QvApiModels.League.TopHonor;

public enum TopHonorState
{
    Undefined = 0,
    Invalid = 1,
    Prepare = 2,
    League = 3,
    ShortFall = 4,
    Betting = 5,
    Tournament16 = 6,
    Tournament8 = 7,
    Tournament4 = 8,
    TournamentFinal = 9,
}
