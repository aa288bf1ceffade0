namespace QvApiModels.Hero.Enums;

/// <summary>What a fate gives. The tables have the same numbers.</summary>
public enum GlobalBuffType
{
    None = 0,
    AllHeroATKIncrese = 1,
    AllHeroATKIncresePct = 2,
    AllHeroDEFIncrese = 3,
    AllHeroDEFIncresePct = 4,
    AllHeroMaxHPIncrese = 5,
    AllHeroMaxHPIncresePct = 6,
    FleamarketAutoRewardIncresePct = 7,
    APChargeTimeDecreasePct = 8,
}
