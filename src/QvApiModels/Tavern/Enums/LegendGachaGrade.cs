namespace QvApiModels.Tavern.Enums;

/// <summary>How well one legend draw went.</summary>
public enum LegendGachaGrade
{
    Undefined = 0,
    None = 1,
    Rare = 2,
    Unique = 3,
    Legend = 4,
}
