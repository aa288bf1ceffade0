namespace QvMetaTable.Defines;

/// <summary>The board on which a quest stands.</summary>
public enum QuestType
{
    AchievementQuest = 0,
    SeasonPassDailyQuest = 1,
    SeasonPassSeasonQuest = 2,
    FleaMarketQuest = 3,
    SummonHero = 4,
    HeroLevelUp = 5,
}
