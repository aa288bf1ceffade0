using LocalServer.Inventory;
using LocalServer.Missions;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Event;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using WireEventType = QvApiModels.Event.Enums.EventType;

namespace LocalServer.Events;

/// <summary>What all events share: their list, the rewards of their goals, and the choice among several.</summary>
internal sealed class EventFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(MissionApi.GetUserAllEventMissions, call => Show(call, Visit(call).All()));
        routes.Map(MissionApi.GetUserEventMissions, ListSome);
        routes.Map(MissionApi.GetUserEventMissionsOfGroup, call => Show(call, FindByPath(call) is { } running ? [running] : []));
        routes.Map(MissionApi.ReceiveEventReward, Receive);
        routes.Map(MissionApi.GetEventCheckPoint, TellChoice);
        routes.Map(MissionApi.SetEventCheckPoint, Choose);
        routes.OnDeed.Add(static (player, deed) => new EventBook(player).Note(deed));
        routes.OnPostboxOpened.Add(static player => new EventBook(player).SendDues());
        routes.LatePasses.Add(static (player, package, paidAt) => new EventBook(player).AddLatePass(package, paidAt));
        routes.EventPeriods.Add(static (player, id) => player.Call.Tables.EventRepository.Get(id) is { } row ? EventSchedule.PeriodOf(player, row) : null);
    }

    /// <summary>The screen counts down to the next reward for play time by itself, so the minutes must be up to date when it asks.</summary>
    private static EventBook Visit(Call call)
    {
        PlayTimeFeature.Count(call.Player);
        return new EventBook(call.Player);
    }

    private static EventInfoResponse Show(Call call, List<RunningEvent> events)
    {
        events.ForEach(static running => running.Run.IsShown = true);
        return EventRecords.Answer(call, events);
    }

    private static EventInfoResponse ListSome(Call call, Request.EventRequest request) =>
        Show(call, Visit(call).All().FindAll(running => request.MetaId?.Contains(running.Row.Id) == true));

    private static RunningEvent? FindByPath(Call call) => Visit(call).Find(call.Path<EventType>(0), call.Path<int>(1));

    private static EventReceiveRewardResponse Receive(Call call, Request.ReceiveEventRewardRequest request)
    {
        Refusal.If(call.Path<WireEventType>(0) != request.EventType, QvErrorCode.ECM_MISSION_TYPE_NOT_MATCHED_ID);
        Refusal.If(request.MetaId is not { Count: > 0 }, QvErrorCode.ECM_MISSION_IS_EMPTY);
        RunningEvent running = Visit(call).Get((EventType)request.EventType, request.GroupNum);

        var goods = new List<Goods>();
        foreach (int id in request.MetaId)
        {
            Goal goal = running.Goals.Find(each => each.Id == id) ?? throw new Refusal(QvErrorCode.ECM_MISSION_EVENT_USER_ACHIVEMENT_NOT_FOUND);
            Refusal.If(running.IsClaimed(goal), QvErrorCode.ECM_MISSION_ALREDY_RECEIVED);
            Refusal.Unless(running.IsDue(goal), QvErrorCode.ECM_MISSION_EVENT_USER_MISSION_NOT_COMPLETED);
            goods.AddRange(running.Claim(goal));
        }

        Receipt receipt = call.Player.Grant(TransactionReason.MissionEventReward, goods);
        return new EventReceiveRewardResponse
        {
            Reward = receipt.All,
            Event = EventRecords.MissionsOf(running),
            SeasonPassPoint = running.Run.Pass?.Points ?? 0,
            ServerTime = call.NowMs,
        };
    }

    private static EventCheckPointResponse TellChoice(Call call)
    {
        EventChoiceGroupData pick = FindByPath(call)?.Pick ?? throw new Refusal(QvErrorCode.ECM_MISSION_EVENT_INVALID_CHECK_POINT_EVENT, "Nothing was chosen there.");
        return new EventCheckPointResponse { EventType = (WireEventType)pick.EventType, GroupNum = pick.GroupNum };
    }

    /// <summary>The request has no transaction id, so making the same choice again does no harm.</summary>
    private static EventInfoResponse Choose(Call call, Request.EventCheckPointRequest request)
    {
        EventChoiceGroupData? pick = call.Tables.EventChoiceGroupRepository.GetData((EventType)request.EventType, request.GroupNum);
        Refusal.If(pick == null, QvErrorCode.ECM_MISSION_EVENT_INVALID_CHECK_POINT_EVENT);
        RunningEvent running = Visit(call).Find(EventType.ChoiceGroup, pick.ChoiceGroup) ?? throw new Refusal(QvErrorCode.ECM_MISSION_EVENT_NOT_FOUND);
        Refusal.If(running.Pick is { } earlier && earlier != pick, QvErrorCode.ECM_MISSION_EVENT_ALREADY_CHECK_POINT_EVENT);
        Refusal.Unless(running.IsOpen(pick), QvErrorCode.ECM_MISSION_EVENT_FAILED_CHECK_POINT, "This choice is not open yet.");

        running.Run.ChoiceId = pick.Id;
        return Show(call, [running]);
    }
}
