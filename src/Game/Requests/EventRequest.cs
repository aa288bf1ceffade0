using QvApiModels.Attendance;
using QvApiModels.Event;
using QvApiModels.Event.Enums;
using QvSdk;

namespace Game.Requests;

/// <summary>Events: missions, passes, trade and attendance.</summary>
public sealed class EventRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public void GetUserAllEventMissionsAsync(Action<EventInfoResponse>? done) => Send(() => Client.Mission.GetUserAllEventMissionsAsync(), done);

    public Task<EventInfoResponse?> GetUserEventMissionsAsync(List<int>? metaIds, Action<EventInfoResponse>? done) =>
        SendAsync(new Order<EventInfoResponse>(
            nameof(GetUserEventMissionsAsync), () => Client.Mission.GetUserEventMissionsAsync(metaIds), done)
        {
            BackgroundRepeats = BackOffTries,
        });

    public Task<EventInfoResponse?> GetUserEventMissionsAsync(EventType eventType, int groupNum, bool isChoiceEvent, Action<EventInfoResponse>? done) =>
        SendAsync(() => Client.Mission.GetUserEventMissionsAsync(eventType, groupNum, isChoiceEvent), done);

    public void GetEventCheckPointAsync(EventType eventType, int groupNum, bool isChoiceEvent, Action<EventCheckPointResponse>? done) =>
        Send(() => Client.Mission.GetEventCheckPointAsync(eventType, groupNum, isChoiceEvent), done);

    public void ReceiveEventRewardAsync(EventType eventType, int groupNum, List<int>? metaId, Action<EventReceiveRewardResponse>? done) =>
        Send(id => Client.Mission.ReceiveEventRewardAsync(id, eventType, groupNum, metaId), done);

    public void EventAccessTimeTouchAsync(bool reset, Action<long>? done) => Send(() => Client.Mission.EventAccessTimeTouchAsync(reset), done);

    public void ReceiveEventSeasonPassRewardAsync(int groupNum, List<int>? metaId, Action<EventSeasonPassRewardResponse>? done) =>
        Send(id => Client.Mission.ReceiveEventSeasonPassRewardAsync(id, groupNum, metaId), done);

    public void EventSeasonPassUnlockAsync(int groupNum, Action<EventSeasonPassNextStepUnlockResponse>? done) =>
        Send(id => Client.Mission.EventSeasonPassUnlockAsync(id, groupNum), done);

    public void GetUserTradeShopAsync(int groupNum, Action<EventTradeShopListReponse>? done) =>
        Send(() => Client.Mission.GetUserTradeShopAsync(groupNum), done);

    public void TradeAsync(int groupNum, int metaId, Action<EventTradeResultResponse>? done) =>
        Send(id => Client.Mission.TradeAsync(id, groupNum, metaId), done);

    public void SetEventCheckPointAsync(EventType eventType, int groupNum, Action<EventInfoResponse>? done) =>
        Send(() => Client.Mission.SetEventCheckPointAsync(eventType, groupNum), done);

    /// <summary>Tells the server that the player is still there. Nobody is kept waiting or told when that fails.</summary>
    public void EventAccessTimeTouchAsyncRetryOnFail(bool reset, Action<long>? done) =>
        Report(() => Client.Mission.EventAccessTimeTouchAsync(reset), done);

    public Task<AttendanceInfoResponse?> AttendanceInfoAsync(Action<AttendanceInfoResponse>? done = null) => SendAsync(() => Client.Helper.AttendanceInfoAsync(), done);

    public void AttendanceRewardRecvAsync(List<int>? recvIds, Action<AttendanceRewardRecvResponse>? done) =>
        Send(() => Client.Helper.AttendanceRewardRecvAsync(recvIds), done);
}
