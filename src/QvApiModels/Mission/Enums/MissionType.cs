namespace QvApiModels.Mission.Enums;

/// <summary>The list to which a mission belongs.</summary>
public enum MissionType
{
    QUEST = 0,
    ACHIEVEMENT_QUEST = 1,
    EVENT_QUEST = 2,
    SEASON_PASS_DAILY_QUEST = 3,
    SEASON_PASS_SEASON_QUEST = 4,
}
