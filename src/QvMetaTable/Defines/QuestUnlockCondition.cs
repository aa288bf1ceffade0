namespace QvMetaTable.Defines;

/// <summary>What a player must have reached before a quest appears.</summary>
public enum QuestUnlockCondition
{
    None = 0,
    StageReach = 1,
    FleaMarketLevelReach = 2,
    UserLevelReach = 3,
    JoinGuild = 4,
    SeasonPass = 5,
}
