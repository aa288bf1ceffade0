namespace QvMetaTable.Defines;

/// <summary>What a floor of the tower asks for besides winning.</summary>
public enum VictoryCondition
{
    None = 0,
    Star = 1,
    Death = 2,
    Turn = 3,
}
