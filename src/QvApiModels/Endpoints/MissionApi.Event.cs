/*
 * Describes the calls for events, their missions, passes, checkpoints and trade shop as typed
 * constants: request body, answer, verb and path. Nothing is sent here; a caller picks a field and
 * supplies the body and the values for the numbered places in its path. The fields share one class
 * with the other mission endpoints, so a name can be used only once among them all.
 */
using QvApiModels.Event;

namespace QvApiModels.Endpoints;

public static partial class MissionApi
{
    public static readonly Endpoint<Nothing, EventInfoResponse> GetUserAllEventMissions =
        new("GET", "/event/entire");

    public static readonly Endpoint<Request.EventRequest, EventInfoResponse> GetUserEventMissions =
        new("POST", "/event/");

    /// <summary>
    /// The path takes two values in order, while isChoiceEvent is handed over apart from it. The
    /// answer has the same type as the full list.
    /// </summary>
    public static readonly Endpoint<Nothing, EventInfoResponse> GetUserEventMissionsOfGroup =
        new("GET", "/event/{0}/{1}", "isChoiceEvent");

    public static readonly Endpoint<Request.ReceiveEventRewardRequest, EventReceiveRewardResponse> ReceiveEventReward =
        new("POST", "/event/{0}/reward");

    public static readonly Endpoint<Request.ReceiveEventSeasonPassRewardRequest, EventSeasonPassRewardResponse> ReceiveEventSeasonPassReward =
        new("POST", "/event/season-pass/reward");

    public static readonly Endpoint<Nothing, long> EventAccessTimeTouch =
        new("GET", "/event/AccessTimeTouch", "reset");

    public static readonly Endpoint<Request.EventSeasonPassNextStepUnlockRequest, EventSeasonPassNextStepUnlockResponse> EventSeasonPassUnlock =
        new("POST", "/event/season-pass/unlock");

    public static readonly Endpoint<Nothing, EventCheckPointResponse> GetEventCheckPoint =
        new("GET", "/event/check-point/{0}/{1}", "isChoiceEvent");

    /// <summary>
    /// Answers with event information, not with the type and group pair that GetEventCheckPoint
    /// returns.
    /// </summary>
    public static readonly Endpoint<Request.EventCheckPointRequest, EventInfoResponse> SetEventCheckPoint =
        new("POST", "/event/check-point");

    public static readonly Endpoint<Nothing, EventTradeShopListReponse> GetUserTradeShop =
        new("GET", "/event/trade/", "groupNum");

    /// <summary>
    /// Shares its path with GetUserTradeShop, so the verb alone tells a purchase from a listing.
    /// </summary>
    public static readonly Endpoint<Request.EventTradeShopPurchaseRequest, EventTradeResultResponse> Trade =
        new("POST", "/event/trade/");
}
