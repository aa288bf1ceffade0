using Game.Data;
using Game.Services;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Events;
using QvApiModels.ErrorCodes;
using QvApiModels.Event;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using StepData = Game.Ui.Rows.Events.EventSeasonpassRewardListItem.ItemData;
using StepState = Game.Ui.Rows.Events.EventSeasonpassRewardListItem.RewardState;

namespace Game.Features.Events;

/// <content>The pass of an event: missions bring points, points open steps, and each step gives one thing for all and one for those who have the pass.</content>
public sealed partial class EventBannerContent
{
    public static EventPassSteps GetPassSteps(EventInfoData info) => new(StepsOf(info));

    /// <summary>One mission of each chain: the first that is not done and paid, or the last.</summary>
    /// <param name="canLeave">Whether the missions show the way to where they are done.</param>
    public static List<EventSeasonpassMissionListItem.EventListItemData> GetPassMissions(EventInfoData info, bool canLeave)
    {
        EventMission? Find(EventSeasonPassData row) => info.FindMission(row.Id);
        bool IsOver(EventSeasonPassData row) => Find(row) is { Rewarded: true } mission && mission.QuestScore >= mission.QuestGoal;
        var rows = MetaTableManager.EventSeasonPassRepository.GetGroupDatas(info.MetaData!.GroupNum) ?? [];
        return [.. rows.GroupBy(static row => row.QuestGroupNum).Select(chain => chain.FirstOrDefault(row => !IsOver(row)) ?? chain.Last())
            .Select((row, index) => new EventSeasonpassMissionListItem.EventListItemData(index, row, Find(row), canLeave))];
    }

    /// <summary>All steps. The next one can be had for money before its points are there.</summary>
    public static List<StepData> GetPassRewards(EventInfoData info)
    {
        var pass = info.EventSeasonPasses;
        int points = pass?.SeasonPoint ?? 0, next = GetPassSteps(info).StepAt(points) + 1;
        StepState StateOf(EventSeasonPassRewardData step, List<int>? taken) => pass == null ? StepState.None
            : taken?.Contains(step.Id) == true ? StepState.Done
            : points >= step.LvUpGoalPoint ? StepState.Possible : StepState.None;
        return [.. StepsOf(info).Select((step, index) => new StepData(
            index, StateOf(step, pass?.FreeRewarded), pass is { UsingPass: true } ? StateOf(step, pass.PaidRewarded) : StepState.None, step,
            pass is { UsingPass: true }, pass != null && step.PointLv == next))];
    }

    /// <summary>Whether something of a step waits.</summary>
    public static bool CanReceive(StepData step) => step.FreeRewardState == StepState.Possible || step.CashRewardState == StepState.Possible;

    /// <summary>Whether the event's pass is still on sale.</summary>
    public static bool IsPassOnSale(EventInfoData info) =>
        DataManager.Packageshop.GetDisplayStand(info.MetaData!.PackageShopId) is { } stand && stand.EndDate > Util.GetCurrentTimeStampMilliseconds();

    /// <summary>Takes what waits on these steps.</summary>
    public void ReceiveSteps(EventInfoData info, List<int> steps)
    {
        if (steps.Count == 0) return;
        NetworkHandler.Event.ReceiveEventSeasonPassRewardAsync(info.MetaData!.GroupNum, steps, answer =>
        {
            DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.Acquires);
            SetPass(info, answer.EventSeasonPass);
            if (!IsGone) OnRewardPopup(answer.Acquires);
        });
    }

    /// <summary>Asks whether the next step is worth its price. Who has no pass reads that the price brings only one of its two rewards.</summary>
    public void UnlockStep(EventInfoData info, EventSeasonPassRewardData step)
    {
        long? end = info.EndAt;
        bool isItem = step.NextLvUnlockType == NextLvUnlockType.Item;
        int itemId = isItem ? step.NextLvUnlockId : MetaTableManager.CurrencyRepository.GetItemId(step.NextLvUnlockId);
        string price = LocalText.GetString(MetaTableManager.ItemRepository.Get(itemId)?.StrName);
        string question = LocalText.GetStringFormat("EventPass_NextLvUp_PopUp_Body_1", price, step.NextLvUnlockAmount);
        string gain = LocalText.GetString("EventPass_NextLvUp_PopUp_Body_2");
        if (info.EventSeasonPasses is not { UsingPass: true } && UIUtils.GetMainRewardItemData(step.FreeRewardId, 0) is { } reward)
            (question, gain) = ($"{question}\n\n{LocalText.GetStringFormat("EventPass_NextLvUp_PopUp_Body_Free", reward.GetName(), UIUtils.ToMonetary(reward.Amount))}", "");
        PopupManager.OpenMessageCurrencyPopup_ConfirmCancel(
            LocalText.GetString("EventPass_NextLvUp_PopUp_Title"),
            question,
            gain,
            isItem ? CommonCurrencyPopup.ConsumeType.Item : CommonCurrencyPopup.ConsumeType.Currency,
            step.NextLvUnlockId,
            step.NextLvUnlockAmount,
            LocalText.GetString("Common_Btn_Use"),
            () => BuyStep(info, step, end));
    }

    /// <param name="end">When the run ends in which the player was asked. The next one has other steps to open.</param>
    private void BuyStep(EventInfoData info, EventSeasonPassRewardData step, long? end)
    {
        if (Util.GetCurrentTimeStampMilliseconds() >= end)
        {
            ToastManager.ShowSystemMsgStringId(UIUtils.GetErrorCodeString((int)QvErrorCode.ECS_STORE_INVALID_PACKAGE_PURCHASE_TIME));
            return;
        }

        NetworkHandler.Event.EventSeasonPassUnlockAsync(step.GroupNum, answer =>
        {
            DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, answer.Consumes);
            SetPass(info, answer.EventSeasonPass);
            ToastManager.ShowSystemMsgStringId("EventPass_NextLvUp_Complete_Toast");
        });
    }

    private static List<EventSeasonPassRewardData> StepsOf(EventInfoData info) =>
        MetaTableManager.EventSeasonPassRewardRepository.GetGroupDatas(info.MetaData!.GroupNum) ?? [];

    private void SetPass(EventInfoData info, EventSeasonPass? pass)
    {
        info.EventSeasonPasses = pass ?? info.EventSeasonPasses;
        RefreshBadges();
        if (!IsGone) UpdateEventView(info);
    }
}
