namespace QvApiModels.InGameVerifier;

public enum GameMode
{
    Undefined = 0,
    GuildAttendance = 1,
    ChallengeTower = 2,
}
