using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Defines;

/// <summary>What a floor of the tower asks for besides winning.</summary>
[CsvLenient]
public enum VictoryCondition
{
    None = 0,
    Star = 1,
    Death = 2,
    Turn = 3,
}
