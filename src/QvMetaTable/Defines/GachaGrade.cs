namespace QvMetaTable.Defines;

/// <summary>How lucky a legend draw was.</summary>
public enum GachaGrade
{
    None = 0,
    Rare = 1,
    Unique = 2,
    Legend = 3,
    Max = 4,
}
