namespace QvApiModels.ContentsUnlock;

/// <summary>The features that open as the player gets on.</summary>
public enum ContentsType
{
    Territory = 0,
    Outside = 1,
    Hero = 2,
    Chat = 3,
    SkyIsland = 4,
    ChallengeTower = 5,
    LeagueWar = 6,
    Advent = 7,
    Guild = 8,
    Store = 9,
    Tavern = 10,
    Expedition = 11,
    FleaMarket = 12,
    SelectHelper = 13,
    SelectHero = 14,
    LevelUp = 15,
    SkillUp = 16,
    Costume = 17,
    Equip = 18,
    Promote = 19,
    SelectHelperNotice = 20,
    TavernHelper = 21,
    ExpeditionAuto = 22,
}
