using Game.Services;
using QvApiModels.Event;
using QvCore.Logics;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Data;

/// <content>When an event is over: its time has run out, or nothing is left to collect.</content>
public sealed partial class EventDataManager
{
    /// <summary>Whether an event is over, or will be within a time in milliseconds. One that the player does not have is over.</summary>
    public bool IsEndEvent(int eventMetaId, long endNoticeTime)
    {
        if (Tables.EventRepository.Get(eventMetaId) is not { } row || Find(row) is not { } info) return true;
        return IsOver((info.UserEndDate ?? info.EndAt ?? 0) - endNoticeTime);
    }

    /// <summary>Whether a plain event shows this goal: it is done, or can be.</summary>
    public static bool IsAskedFor(EventContentsData goal, EventMission? mission) =>
        mission?.QuestScore >= goal.QuestObjectValue || Managers.Hero.CanAskFor(goal.QuestObject);

    private static bool IsOver(long time) => Util.GetTimeMs(time) == TimeSpan.Zero;

    private static bool IsEndEvent(EventInfo info, EventType eventType, int groupNum)
    {
        if (eventType == EventType.Trade) return IsOver(info.EndAt ?? 0);
        if (IsOver(info.UserEndDate ?? info.EndAt ?? 0)) return true;
        if (eventType == EventType.ChoiceGroup && info.ChoiceGroupNum is { } choice && Tables.EventChoiceGroupRepository.GetData(groupNum, choice) is { } chosen)
            (eventType, groupNum) = (chosen.EventType, chosen.GroupNum);

        if (info.UserEventMission is not { } missions || missions.Count < CountMissions(eventType, groupNum)) return false;
        if (missions.Exists(mission => mission is { RewardMetaId: >= 1, Rewarded: false } && IsAskedFor(eventType, mission))) return false;
        if (eventType != EventType.EventSeasonPass || info.EventSeasonPasses is not { } pass) return true;
        int steps = Tables.EventSeasonPassRewardRepository.GetGroupDataCount(groupNum);
        return pass is { FreeRewarded: { } free, PaidRewarded: { } paid } && free.Count >= steps && paid.Count >= steps;
    }

    /// <summary>A plain event does not wait for what the player's heroes cannot do any more.</summary>
    private static bool IsAskedFor(EventType eventType, EventMission mission) =>
        Logics.Events.GoalsOf(eventType) != EventGoalTable.Contents || Tables.EventContentsRepository.Get(mission.MetaId) is not { } row || IsAskedFor(row, mission);

    private static int CountMissions(EventType eventType, int groupNum) =>
        Logics.Events.HasMissions(eventType) ? Logics.Events.CountGoals(Tables.MetaTableService, eventType, groupNum).Count : 0;
}
