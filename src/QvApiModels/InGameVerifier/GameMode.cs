namespace QvApiModels.InGameVerifier;

/// <summary>The games that a server can play again. Not the battle modes of the tables.</summary>
public enum GameMode
{
    Undefined = 0,
    GuildAttendance = 1,
    ChallengeTower = 2,
}
