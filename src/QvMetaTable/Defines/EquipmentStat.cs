namespace QvMetaTable.Defines;

/// <summary>The stat that reinforced equipment raises.</summary>
public enum EquipmentStat
{
    None = 0,
    AllStat = 1,
    Attack = 2,
    Defense = 3,
    AccuracyRate = 4,
    DodgeRate = 5,
    CriticalRate = 6,
    CriticalDamageRate = 7,
    CurrentHP = 8,
    MaxHP = 9,
}
