/*
 * Covers the event side of the class: reading event missions, collecting rewards, check points and
 * the trade shop. Calls that only name what they want hand their values straight to CallAsync,
 * while those with a request object go through SendAsync. Most address an event by its group
 * number, some with the event type as well. No state is kept between calls, so a caller that needs
 * fresh missions after a reward must use the answer or ask again.
 */
using QvApiModels.Endpoints;
using QvApiModels.Event;
using QvApiModels.Event.Enums;

namespace QvSdk.Generated;

public sealed partial class Mission
{
    public Task<EventInfoResponse> GetUserAllEventMissionsAsync() => client.CallAsync(MissionApi.GetUserAllEventMissions);

    /// <summary>
    /// Asks by mission ids in a request object; the overload below asks by event type and group,
    /// and reaches a different endpoint.
    /// </summary>
    public Task<EventInfoResponse> GetUserEventMissionsAsync(List<int>? metaId) =>
        client.SendAsync(MissionApi.GetUserEventMissions, new() { MetaId = metaId });

    public Task<EventInfoResponse> GetUserEventMissionsAsync(EventType eventType, int groupNum, bool isChoiceEvent) =>
        client.CallAsync(MissionApi.GetUserEventMissionsOfGroup, eventType, groupNum, isChoiceEvent);

    /// <summary>
    /// The event type travels twice, inside the request and as an argument after it. Both come from
    /// the same parameter, so they cannot disagree; keep it that way when changing either.
    /// </summary>
    public Task<EventReceiveRewardResponse> ReceiveEventRewardAsync(string? transactionId, EventType eventType, int groupNum, List<int>? metaId) =>
        client.SendAsync(MissionApi.ReceiveEventReward, new()
        {
            TransactionId = transactionId,
            EventType = eventType,
            GroupNum = groupNum,
            MetaId = metaId,
        }, eventType);

    public Task<EventSeasonPassRewardResponse> ReceiveEventSeasonPassRewardAsync(string? transactionId, int groupNum, List<int>? metaId) =>
        client.SendAsync(MissionApi.ReceiveEventSeasonPassReward, new() { TransactionId = transactionId, GroupNum = groupNum, MetaId = metaId });

    public Task<long> EventAccessTimeTouchAsync(bool reset) => client.CallAsync(MissionApi.EventAccessTimeTouch, reset);

    public Task<EventSeasonPassNextStepUnlockResponse> EventSeasonPassUnlockAsync(string? transactionId, int groupNum) =>
        client.SendAsync(MissionApi.EventSeasonPassUnlock, new() { TransactionId = transactionId, GroupNum = groupNum });

    public Task<EventCheckPointResponse> GetEventCheckPointAsync(EventType eventType, int groupNum, bool isChoiceEvent) =>
        client.CallAsync(MissionApi.GetEventCheckPoint, eventType, groupNum, isChoiceEvent);

    /// <summary>
    /// Unlike the read above, this takes no isChoiceEvent, and it answers with the event info
    /// instead of a check point response.
    /// </summary>
    public Task<EventInfoResponse> SetEventCheckPointAsync(EventType eventType, int groupNum) =>
        client.SendAsync(MissionApi.SetEventCheckPoint, new() { EventType = eventType, GroupNum = groupNum });

    public Task<EventTradeShopListReponse> GetUserTradeShopAsync(int groupNum) => client.CallAsync(MissionApi.GetUserTradeShop, groupNum);

    public Task<EventTradeResultResponse> TradeAsync(string? transactionId, int groupNum, int metaId) =>
        client.SendAsync(MissionApi.Trade, new() { TransactionId = transactionId, GroupNum = groupNum, MetaId = metaId });
}
