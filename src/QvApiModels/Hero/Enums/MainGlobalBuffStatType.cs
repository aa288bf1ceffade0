namespace QvApiModels.Hero.Enums;

/// <summary>The stats that fates raise. The tables have the same numbers.</summary>
public enum MainGlobalBuffStatType
{
    Atk = 0,
    Def = 1,
    Hp = 2,
    CriChance = 3,
    CriDamage = 4,
}
