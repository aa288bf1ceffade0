namespace QvApiModels.League;

/// <summary>The leagues as the server counts them.</summary>
public enum LeagueType
{
    BRONZE = 0,
    SILVER = 1,
    GOLD = 2,
    DIA = 3,
    MASTER = 4,
}
