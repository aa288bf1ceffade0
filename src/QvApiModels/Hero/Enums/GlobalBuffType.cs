namespace QvApiModels.Hero.Enums;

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
