namespace QvApiModels.League.TopHonor;

/// <summary>The phase of the season, which is the same for all players.</summary>
public enum TopHonorState
{
    Undefined = 0,
    Invalid = 1,

    /// <summary>Players sign up with a defence team.</summary>
    Prepare = 2,

    League = 3,

    /// <summary>The season did not start.</summary>
    ShortFall = 4,

    /// <summary>The sixteen are known, and the others cheer for one of them.</summary>
    Betting = 5,

    Tournament16 = 6,
    Tournament8 = 7,
    Tournament4 = 8,
    TournamentFinal = 9,
}
