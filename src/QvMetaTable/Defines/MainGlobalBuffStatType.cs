namespace QvMetaTable.Defines;

/// <summary>The stat that a fate raises.</summary>
public enum MainGlobalBuffStatType
{
    Atk = 0,
    Def = 1,
    Hp = 2,
    CriChance = 3,
    CriDamage = 4,
}
