using Game.Requests;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Items;
using Game.Ui.Rows.Rewards;
using QvApiModels.Inventory;
using SelectItemData = Game.Ui.Rows.Items.InventoryItemSelectItem.SelectItemData;

namespace Game.Features.Bag;

/// <summary>Opens boxes from which the player chooses.</summary>
public sealed class InventoryItemSelectContent : ContentBase
{
    private InventoryItemSelectPopup? _view;
    private Action? _doneSelect;

    public SelectData? Data { get; private set; }

    public int SelectedCount => Data?.ListItemDatas.Count(static entry => entry.IsSelected) ?? 0;

    /// <summary>Just as many are chosen as the box gives.</summary>
    public bool IsComplete => Data != null && SelectedCount == Data.SelectNum;

    public void SetData(InventoryItemListItem.InventoryItemListItemData stack, Action? doneSelect)
    {
        if (stack.RewardItemData is not { ItemData: { } row } box) return;
        var entries = new List<SelectItemData>();
        foreach (var choice in MetaTableManager.ConsumableSelectRepository.Get(row.Id))
        {
            // Nobody can choose what this version does not know.
            if (UIUtils.GetRewardData(choice.Type, choice.RewardId, choice.RewardAmount, entries.Count) is not { } reward) continue;
            entries.Add(new SelectItemData { Index = entries.Count, DefaultAmount = choice.RewardAmount, RewardNum = choice.RewardNum, ListItemData = reward });
        }

        Data = new SelectData(stack.InventoryId, MetaTableManager.ConsumableSelectRepository.GetSelectNum(row.Id), box, entries);
        _doneSelect = doneSelect;
    }

    public override void OnStartContent() => PopupManager.OpenPopup(PopupId.InventoryItemSelect, popup =>
    {
        _view = (InventoryItemSelectPopup)popup;
        _view.OnInitialize(this);
    });

    /// <summary>So many boxes bring so much of each thing.</summary>
    public void UpdateData(int count)
    {
        foreach (var entry in Data?.ListItemDatas ?? [])
            if (entry.ListItemData != null) entry.ListItemData.Amount = (int)Math.Min((long)count * entry.DefaultAmount, int.MaxValue);
    }

    /// <summary>Takes an entry, or puts it back. Of a box that gives one thing, the last one chosen counts.</summary>
    public void Choose(SelectItemData entry)
    {
        if (Data == null) return;
        if (!entry.IsSelected && Data.SelectNum == 1)
            foreach (var other in Data.ListItemDatas) other.IsSelected = false;
        if (entry.IsSelected || SelectedCount < Data.SelectNum) entry.IsSelected = !entry.IsSelected;
    }

    public void OnReqUseConsumableSelectBoxAsync(int count)
    {
        if (Data == null || !IsComplete) return;
        var chosen = Data.ListItemDatas.Where(static entry => entry.IsSelected).Select(static entry => entry.RewardNum).ToList();
        NetworkHandler.Inventory.UseConsumableSelectBoxAsync(NetworkHandler.TransactionId, Data.InventorySlotId, count, chosen, OnResUseConsumableSelectBoxAsync);
    }

    private void OnResUseConsumableSelectBoxAsync(ItemUseResponse answer) => UsedItems.Take(answer.Consumes, answer.Acquires, _view, _doneSelect);

    /// <param name="SelectNum">How many entries must be chosen.</param>
    /// <param name="Box">The box, and how many the player has.</param>
    public sealed record SelectData(long InventorySlotId, int SelectNum, RewardListItem.RewardListItemData Box, List<SelectItemData> ListItemDatas);
}
