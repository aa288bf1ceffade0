namespace QvApiModels.Hero.Enums;

public enum MainGlobalBuffStatType
{
    Atk = 0,
    Def = 1,
    Hp = 2,
    CriChance = 3,
    CriDamage = 4,
}
