namespace QvApiModels.Tavern.Enums;

public enum LegendGachaGrade
{
    Undefined = 0,
    None = 1,
    Rare = 2,
    Unique = 3,
    Legend = 4,
}
