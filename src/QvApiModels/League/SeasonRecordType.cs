namespace QvApiModels.League;

public enum SeasonRecordType
{
    BRONZE = 0,
    SILVER = 1,
    GOLD = 2,
    DIA = 3,
    MASTER = 4,
    CHAMPION = 5,
}
