namespace QvApiModels.League;

/// <summary>How a season ended for a player: in a league, or as champion.</summary>
public enum SeasonRecordType
{
    BRONZE = 0,
    SILVER = 1,
    GOLD = 2,
    DIA = 3,
    MASTER = 4,
    CHAMPION = 5,
}
