/*
 * Runs the instant collection of a stall's earnings, from asking the server how often it was used
 * today to booking what it brought. OnReqFastAutoReward fetches the count and the reset time, then
 * opens the popup; the popup's purchase calls OnReqFastCollect, which asks the player to confirm
 * and sends the request. Remaining uses and cost are both worked out from the count of the day, so
 * the two answers that go through UpdateData are enough to keep them current.
 */
using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.FleaMarket;
using QvCore.Logics;
using QvMetaTable.Defines;

namespace Game.Features.FleaMarkets;

/// <summary>The rush hour: what the stall would earn in a while, at once. It grows dearer with each use of the day.</summary>
public sealed class FleaMarketFastAutoRewardContent : ContentBase
{
    private FleaMarketFastAutoRewardPopup? _view;
    private int _todayCount;

    /// <summary>How many minutes' takings it brings. A season pass adds to it.</summary>
    public static int FastAutoRewardGetTime => MetaTableManager.ConstantRepository.GetInt(ConstantKeys.FastAutoReward_GetTime)
        + (DataManager.Mission.IsSeasonPassActive() ? DataManager.Mission.GetSeasonPassAddFunctionOpenedDatas()
            .Where(static function => function.Function == SeasonPassAddFuntionType.FleamarketFastAutoRewardTimeAdd).Sum(static function => function.FunctionAddAmount) : 0);

    /// <summary>
    /// With a maximum of 3 and one use today, 2 remain.
    /// </summary>
    public int RemainingCount => MetaTableManager.ConstantRepository.GetInt(ConstantKeys.FastAutoReward_MaxCount) - _todayCount;

    /// <summary>In diamonds.</summary>
    public int Cost => (int)(Logics.Prices.GetFastCollection(MetaTableManager.ConstantRepository, _todayCount)?.Amount ?? 0);

    /// <summary>When the count of the day begins anew, in milliseconds.</summary>
    public long FastAutoRewardResetAt { get; private set; }

    /// <summary>What one use brings for sure. Customers add to it.</summary>
    public static List<(int CurrencyId, string Amount)> GetRewardDatas() => DataManager.FleaMarket.StartedCampaignData is { } stage
        ? MetaTableManager.RewardCustomRepository.GetCurrencies(stage.AutoRewardId)
            .ConvertAll(static rate => (rate.Id, UIUtils.ToMonetary(DataManager.FleaMarket.GetIncome(rate.Amount, FastAutoRewardGetTime))))
        : [];

    public override void OnStartContent() => PopupManager.OpenPopup(PopupId.FleamarketFastAutoReward, popup =>
    {
        // Kept so that the answer to a purchase can refresh the popup while it is still open.
        _view = (FleaMarketFastAutoRewardPopup)popup;
        _view.OnInitialize(this);
    });

    /// <summary>Asks how often it was used today, and shows the offer.</summary>
    public void OnReqFastAutoReward() => NetworkHandler.FleaMarket.GetFastCollectAsync(async answer =>
    {
        // The figures must be stored before the popup opens, because it reads them while opening.
        SetData(answer);
        // The content may go away during this wait, so IsGone is checked after it.
        await DataManager.FollowDay();
        if (!IsGone) OnStartContent();
    });

    public void SetData(GetFastAutoCollectResponse answer) => UpdateData(answer.TodayFastAutoRewardCount, answer.FastAutoRewardResetAt);

    /// <summary>
    /// Nothing is sent until the player confirms, and the transaction id is read only then. A cost
    /// below 1 chooses the wording for a free use.
    /// </summary>
    public void OnReqFastCollect() => PopupManager.OpenMessageCurrencyPopup_ConfirmCancel(
        LocalText.GetString("Contents_Title_FastAutoReward"),
        Cost < 1 ? LocalText.GetString("Fast_Auto_Reward_Free_Desc") : LocalText.GetStringFormat("Fast_Auto_Reward_UseDia_Desc", Cost), InventoryDataManager.CommonDiaId, Cost,
        () => NetworkHandler.FleaMarket.FastCollectAsync(Requests.NetworkHandler.TransactionId, OnResFastCollect),
        confirm: Cost < 1 ? LocalText.GetString("Common_Btn_Start") : "");

    /// <summary>
    /// Inventory and count are updated even when the content is gone, since the server has already
    /// carried out the exchange. Only what is shown depends on the content still being there.
    /// </summary>
    private void OnResFastCollect(FastAutoCollectResponse answer)
    {
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, answer.Consumes);
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.Acquires);
        UpdateData(answer.TodayFastAutoRewardCount, answer.FastAutoRewardResetAt);
        // Must follow UpdateData, as it passes on the new count and not the one before this use.
        DataManager.FleaMarket.SetFreeInfo(_todayCount);
        if (IsGone) return;
        if (_view != null && _view.IsOpened) _view.UpdateView();
        if (answer.Acquires is { Count: > 0 } takings) PopupManager.OpenRewardPopup(UIUtils.GetRewardList(takings));
    }

    private void UpdateData(int todayCount, long resetAt) => (_todayCount, FastAutoRewardResetAt) = (todayCount, resetAt);
}
