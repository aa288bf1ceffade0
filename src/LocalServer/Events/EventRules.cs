using LocalServer.Missions;
using QvCore.Logics;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Events;

/// <summary>The goals and steps of all events, brought from the tables of their kinds into one form.</summary>
internal sealed class EventRules
{
    private readonly MetaTableService _tables;
    private readonly Dictionary<(EventType Type, int Group), List<Goal>> _goals = [];
    private readonly ILookup<int, PassStep> _steps;

    private EventRules(MetaTableService tables)
    {
        _tables = tables;
        foreach (EventData row in tables.EventRepository.GetValues())
            _goals[(row.EventType, row.GroupNum)] = [.. Read(row.EventType, row.GroupNum, isOnce: row.CycleDays == 0) ?? []];
        foreach (EventChoiceGroupData pick in tables.EventChoiceGroupRepository.GetValues())
            _goals[(pick.EventType, pick.GroupNum)] = [.. Read(pick.EventType, pick.GroupNum, isOnce: false) ?? []];
        _steps = tables.EventSeasonPassRewardRepository.GetValues().OrderBy(row => row.PointLv)
            .ToLookup(row => row.GroupNum, row => new PassStep(row.Id, row.PointLv, row.LvUpGoalPoint, row.FreeRewardId, row.SeasonPassRewardId));
    }

    public static EventRules Of(Call call) => call.Derived(static tables => new EventRules(tables));

    public static bool IsAttendance(EventType type) => Logics.Events.GoalsOf(type) == EventGoalTable.WeeklyAttendance;

    public static bool IsTrade(EventType type) => Logics.Events.GoalsOf(type) == EventGoalTable.Trade;

    /// <summary>The goals of the event itself, or of the pick that was made in it.</summary>
    public List<Goal> Goals(EventData row, EventRun? run) =>
        _goals[_tables.EventChoiceGroupRepository.Get(run?.ChoiceId ?? 0) is { } pick ? (pick.EventType, pick.GroupNum) : (row.EventType, row.GroupNum)];

    public IEnumerable<PassStep> Steps(EventData pass) => _steps[pass.GroupNum];

    private IEnumerable<Goal>? Read(EventType type, int group, bool isOnce) => Logics.Events.GoalsOf(type) switch
    {
        EventGoalTable.WeeklyAttendance => _tables.EventWeeklyAttendanceRepository.GetGroupDatas(group)?
            .Select(row => new Goal(row.Id, QuestObject.None, 0, row.AttendanceDay, row.RewardId)),
        EventGoalTable.Trade => _tables.EventTradeRepository.GetGroupDatas(group)?
            .Select(row => new Goal(row.Id, row.QuestObject, row.QuestObjectId, row.QuestObjectValue, row.RewardId) { Repetitions = row.QuestRepetitionValue }),
        EventGoalTable.Contents => _tables.EventContentsRepository.GetGroupDatas(group)?
            .Select(row => new Goal(row.Id, row.QuestObject, row.QuestObjectId, row.QuestObjectValue, row.RewardId) { IsLifelong = isOnce }),
        EventGoalTable.SeasonPass => _tables.EventSeasonPassRepository.GetGroupDatas(group)?
            .Select(row => new Goal(row.Id, row.QuestObject, row.QuestObjectId, row.QuestObjectValue, row.RewardId)
            {
                IsLifelong = row.QuestObjectValueType == QuestObjectValueType.Abs,
                Points = row.RewardPoint,
            }),
        EventGoalTable.PartMission => _tables.EventPartMissionRepository.GetValues()
            .Where(row => row.GroupNum == group)
            .Select(row => new Goal(row.Id, row.QuestObject, row.QuestObjectId, row.QuestObjectValue, row.RewardId)
            {
                IsLifelong = row.QuestObjectType == QuestObjectType.AcountAttribution || row.QuestObjectValueType == QuestObjectValueType.Abs,
                Part = row.PartGroupNum,
                BeforePart = row.BeforePartGroupNum,
            }),

        // The calendar and the mini-game have features of their own, and a choice has the goals of its pick.
        EventGoalTable.MonthlyAttendance or EventGoalTable.ChoiceGroup or EventGoalTable.FindWay => null,
    };
}
