namespace QvApiModels.Event.Enums;

/// <summary>The rules by which an event runs. In a path the name is used.</summary>
public enum EventType
{
    WeeklyAttendance = 0,
    PartMission = 1,
    MonthlyAttendance = 2,
    LeagueWarTier = 3,
    Achievement = 4,
    AccessTime = 5,
    PartMissionTalk = 6,
    Trade = 7,
    TradeEpisode = 8,
    WeeklyAttendanceStory = 9,
    EventSeasonPass = 10,
    PartMissionHeroGrown = 11,
    PaymentAttendance = 12,
    ChoiceGroup = 13,
    FindWay = 14,
}
