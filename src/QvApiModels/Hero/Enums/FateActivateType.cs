namespace QvApiModels.Hero.Enums;

public enum FateActivateType
{
    None = 0,
    FateHeroCollection = 1,
    FateHeroPromote = 2,
}
