using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Defines;

/// <summary>The stats of a unit. The order is an index into stat arrays.</summary>
[CsvLenient]
public enum StatType
{
    Hp = 0,
    Atk = 1,
    Def = 2,
    Mp = 3,
    CriChance = 4,
    CriDamage = 5,
    Dodge = 6,
    Accuracy = 7,
    Length = 8,
}
