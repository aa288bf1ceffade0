using Game.Data;
using Game.Services.Texts;
using Game.Ui.Popups;
using QvApiModels.Expedition;
using Slot = Game.Ui.Rows.Expeditions.ExpeditionListItem.ExpeditionListItemData;

namespace Game.Features.Expeditions;

/// <content>What the player does with a place. One thing at a time; whatever fails lets go of the place, and the player has been told.</content>
public sealed partial class ExpeditionContent
{
    /// <summary>Welcomes a party home, or pays for it to be home at once.</summary>
    public async Task OnReqDone(int index, int slotId, bool isSkipWaiting)
    {
        if (!Begin()) return;
        if (await NetworkHandler.Expedition.DoneAsync(slotId, isSkipWaiting, answer => _ = OnResDone(answer, index), RefreshPurse) is null) End();
    }

    public void OnReqSipWaitingPopup(Slot slot)
    {
        if (_isRequest) return;
        var hurry = OfScene<ExpeditionSkipWaitingContent>();
        hurry.SetData(slot.Time, () => _ = OnReqDone(slot.Index, slot.SlotId, true));
        hurry.OnStartContent();
    }

    /// <summary>Another errand takes a while to find.</summary>
    public void OnResetPopup(int index, int slotId)
    {
        if (_isRequest) return;
        PopupManager.OpenMessagePopup_Deed(
            LocalText.GetString("Expedition_List_Refresh_Title"), LocalText.GetString("Expedition_List_Refresh_Body"), LocalText.GetString("Common_Execute_Change"),
            Stake.Spends, () => _ = Reset(index, slotId));
    }

    /// <summary>Reads the errand that was found, or pays for it to be found at once.</summary>
    public async Task OnReqResetComplete(int index, int slotId, bool isSkipWaiting)
    {
        if (!Begin()) return;
        await NetworkHandler.Expedition.ResetCompleteAsync(slotId, isSkipWaiting, answer =>
        {
            DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, answer.Consumes);
            Renew(index, answer.ExpeditionSlots, answer.CurrentTime);
        }, RefreshPurse);
        End();
    }

    public void OnResetSkipWaitingPopup(Slot slot)
    {
        if (_isRequest) return;
        int price = ExpeditionDataManager.GetImmediateCompletionCost(slot.Time);
        PopupManager.OpenMessageCurrencyPopup_ConfirmCancel(
            LocalText.GetString("Refreshing_Skip_Waiting_Title"),
            LocalText.GetStringFormat("Expedition_List_Skip_Waiting_Body", price),
            ExpeditionCurrencyId,
            price,
            () => _ = OnReqResetComplete(slot.Index, slot.SlotId, true),
            confirm: LocalText.GetString("Common_Btn_Use"));
    }

    /// <summary>Calls a party back. The question confirms itself when its time is up; then the party is home and keeps what it has brought.</summary>
    public void OnReqGiveUpPopup(int index, int slotId, long endTime)
    {
        if (_isRequest) return;
        PopupManager.OpenMessageTimePopup_Deed(
            LocalText.GetString("Expedition_Giveup_Title"), LocalText.GetString("Expedition_Giveup_Body"), LocalText.GetString("Expedition_Remaining_Time") + " ",
            LocalText.GetString("Expedition_Btn_GiveUp"), endTime, Stake.Loses, () =>
            {
                if (!ExpeditionDataManager.IsCompletion(endTime)) _ = GiveUp(index, slotId);
            });
    }

    private async Task Reset(int index, int slotId)
    {
        if (!Begin()) return;
        await NetworkHandler.Expedition.ResetAsync(slotId, answer => Renew(index, answer.ExpeditionSlots, answer.CurrentTime));
        End();
    }

    private async Task GiveUp(int index, int slotId)
    {
        if (!Begin()) return;
        await NetworkHandler.Expedition.GiveUpAsync(slotId, answer => Renew(index, answer.ExpeditionSlots, answer.CurrentTime));
        End();
    }

    /// <summary>The place shows its next errand only when everything that the party brought was seen.</summary>
    private async Task OnResDone(ExpeditionDoneResponse answer, int index)
    {
        _ = Begin();
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, answer.Consumes);
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.Acquires);
        var diary = OfScene<ExpeditionDiaryContent>();
        diary.SetData(answer.ExpeditionMetaId, answer.Diary, answer.ResultView, () =>
        {
            if (IsGone) return;
            Renew(index, answer.ExpeditionSlots, answer.CurrentTime);
            End();
        });
        if (_view != null) await _view.ShowExpeditionFx(false, answer.ExpeditionMetaId, answer.Diary?.HeroMetaIds ?? []);
        if (!IsGone) diary.OnStartContent();
    }

    private void Renew(int index, List<ExpeditionSlot>? slots, long currentTime)
    {
        if (IsGone) return;
        UpdateData(slots, currentTime);
        if (_view != null && _view.IsOpened) _view.UpdateSlotAni(ListItemDatas.FindIndex(slot => slot.Index == index));
    }

    private bool Begin()
    {
        if (_isRequest) return false;
        _isRequest = true;
        if (_view != null) _view.IsWaitEscape = true;
        return true;
    }

    private void End()
    {
        _isRequest = false;
        if (_view != null) _view.IsWaitEscape = false;
    }

    /// <summary>The player has less than the purse says.</summary>
    private void RefreshPurse() => NetworkHandler.Inventory.CurrencyListAsync(purse =>
    {
        DataManager.Inventory.SetInventoryCurrencies(purse.Currencies);
        if (_view != null && _view.IsOpened) _view.UpdateView();
    });
}
