using LocalServer.Missions;
using QvApiModels.Event;
using QvApiModels.Event.Enums;
using QuestObject = QvMetaTable.Defines.QuestObject;
using TableEventType = QvMetaTable.Defines.EventType;

namespace LocalServer.Events;

/// <summary>Events as the client hears of them.</summary>
internal static class EventRecords
{
    public static EventInfoResponse Answer(Call call, IEnumerable<RunningEvent> events) => new() { EventInfo = [.. events.Select(InfoOf)], ServerTime = call.NowMs };

    public static List<EventMission> MissionsOf(RunningEvent running)
    {
        // The screen of a paid attendance takes the length of the list for the present day.
        IEnumerable<Goal> goals = running.Type == TableEventType.PaymentAttendance ? running.Goals.Where(goal => goal.Target <= running.Run.Days) : running.Goals;
        return [.. goals.Select(goal => MissionOf(running, goal))];
    }

    public static EventSeasonPass? PassOf(RunningEvent running) => running.Run.Pass is not { } pass ? null : new EventSeasonPass
    {
        GroupNum = running.Group,
        UsingPass = pass.IsBought,
        SeasonStep = pass.StepOn(running.Steps),
        SeasonPoint = pass.Points,
        FreeRewarded = [.. pass.FreeTaken],
        PaidRewarded = [.. pass.PaidTaken],
    };

    private static EventInfo InfoOf(RunningEvent running)
    {
        bool hasOwnEnd = running.Row.CycleDays == 0 && running.Period.End != Period.Always.End;
        return new EventInfo
        {
            MetaId = running.Row.Id,
            EventCategory = (EventCategory)running.Row.EventCategory,
            EventType = (EventType)running.Row.EventType,
            EventContentsType = (EventContentsType)running.Row.EventContentsType,
            OrderNum = running.Row.OrderNum,
            GroupNum = running.Row.GroupNum,
            StartAt = running.Period.Start,
            EndAt = running.Period.End,
            UserEndDate = hasOwnEnd ? running.Period.End : null,
            UserEndDays = hasOwnEnd ? running.Row.OpenDays : null,
            MissionEndAt = running.MissionEnd,
            ChoiceGroupNum = running.Pick?.GroupNum,

            // An empty list would tell the client that the mini-game, or a choice not yet made, is finished.
            UserEventMission = running.Goals.Count == 0 ? null : MissionsOf(running),
            EventSeasonPasses = PassOf(running),
        };
    }

    private static EventMission MissionOf(RunningEvent running, Goal goal)
    {
        int score = running.ScoreOf(goal);
        return new EventMission
        {
            MetaId = goal.Id,
            GroupNum = running.Group,
            PartGroupNum = goal.Part > 0 ? goal.Part : null,
            GroupQuest = goal.Part > 0 ? goal.What == QuestObject.PartGroupQuest : null,
            QuestName = goal.What.ToString(),
            QuestId = goal.Subject,
            QuestGoal = goal.Limit,
            QuestScore = score,
            QuestRepetition = score / goal.Target,
            RewardMetaId = goal.RewardId > 0 ? goal.RewardId : null,
            Rewarded = running.IsClaimed(goal),
        };
    }
}
