/*
 * Grants a gift for a watched advert and counts the watches of the day. Begin stores the
 * transaction id of the watch, and End pays only if it is given the same id, then clears it and
 * raises the count. Both work on the player's AdvertState, whose count holds just for the day
 * stored beside it.
 */
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory;
using QvApiModels.Inventory.Private;
using QvCore.Logics;
using QvMetaTable.Defines;

namespace LocalServer.Inventory;

/// <summary>The gift for watching an advert, some times a day. A watch has one transaction id for its start and its end.</summary>
internal sealed class AdvertFeature : IFeature
{
    private const int Diamonds = 5;

    public void Map(Routes routes)
    {
        routes.Map(InventoryApi.Get, call => new AdvertisementResponse { RemainCount = Remaining(call), NextTime = NextDayInSeconds(call) });
        routes.Map(InventoryApi.Prepare, Begin);
        routes.Map(InventoryApi.Reward, End);
    }

    private static bool Begin(Call call, AdvertisementPreapreRequest request)
    {
        Refusal.If(Remaining(call) == 0, QvErrorCode.ECI_ADVERTISEMENT_COUNT_OVER);
        // There is room for one running watch: a new start replaces the id of an unfinished one,
        // which can then no longer be ended.
        call.Player.State<AdvertState>().Running = request.TransactionId;
        return true;
    }

    private static AdvertisementRewardResponse End(Call call, AdvertisementRewardRequest request)
    {
        AdvertState state = call.Player.State<AdvertState>();
        // The line below reads the old state in full before it assigns. With 3 watches stored for
        // yesterday, WatchedToday gives 0 and the new count is 1.
        Refusal.Unless(state.Running == request.TransactionId, QvErrorCode.ECI_ADVERTISEMENT_INVALID);
        (state.Watched, state.Day, state.Running) = (WatchedToday(call) + 1, call.Today, null);
        // The state has already changed, so the remaining count leaves out this watch.
        return new AdvertisementRewardResponse
        {
            RewardItems = call.Player.Grant(TransactionReason.Advertisement, Goods.Currency(Currencies.FreeDiamonds, Diamonds), Goods.Item(Logics.Adverts.GiftId, 1)).All,
            RemainCount = Remaining(call),
            NextTime = NextDayInSeconds(call),
        };
    }

    /// <summary>
    /// A count from an earlier day reads as 0, so nothing has to reset it at midnight.
    /// </summary>
    private static int WatchedToday(Call call) => call.Player.State<AdvertState>() is var state && state.Day >= call.Today ? state.Watched : 0;

    /// <summary>
    /// Stays at 0 if the tables lower the limit below what was watched: a limit of 3 after 5
    /// watches gives 0, not -2.
    /// </summary>
    private static int Remaining(Call call) => Math.Max(0, call.Tables.ConstantRepository.GetInt(ConstantKeys.AdvertisingMaxCount) - WatchedToday(call));

    private static long NextDayInSeconds(Call call) => Calendar.StartOfDay(call.Today + 1) / Calendar.Second;

    private sealed class AdvertState
    {
        public int Day { get; set; }

        public int Watched { get; set; }

        public string? Running { get; set; }
    }
}
