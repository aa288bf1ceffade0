namespace QvApiModels.Hero.Enums;

/// <summary>What a level of a fate asks for. The tables have the same numbers.</summary>
public enum FateActivateType
{
    None = 0,
    FateHeroCollection = 1,
    FateHeroPromote = 2,
}
