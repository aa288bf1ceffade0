using Game.Data;
using Game.Requests;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Items;
using Game.Ui.Rows.Rewards;
using QvApiModels.Inventory;
using QvMetaTable.Defines;

namespace Game.Features.Bag;

/// <summary>Uses up things that turn into money or energy.</summary>
public sealed class InventoryItemUseContent : ContentBase
{
    private const int UsualStep = 10;

    private InventoryItemUsePopup? _view;
    private Action? _doneUse;

    public UseData? Data { get; private set; }

    public void SetData(InventoryItemListItem.InventoryItemListItemData stack, Action? doneUse)
    {
        if (stack.RewardItemData is { } item) SetData(item, stack.InventoryId, 1, UsualStep);
        SetActionOnUse(doneUse);
    }

    /// <param name="item">The thing, and how many the player has.</param>
    /// <param name="inventoryId">The place in the bag.</param>
    /// <param name="defaultCount">How many are proposed.</param>
    /// <param name="needCount">The big step.</param>
    public void SetData(RewardListItem.RewardListItemData item, long inventoryId, int defaultCount, int needCount) =>
        Data = new UseData(inventoryId, defaultCount, needCount, item);

    public void SetActionOnUse(Action? doneUse) => _doneUse = doneUse;

    public override Task OnStartContentAsync() => OnStartContentAsync(PopupManager);

    /// <param name="popups">Above which popup it opens.</param>
    public Task OnStartContentAsync(PopupManager popups) => popups.OpenPopupAsync(PopupId.InventoryItemUse, popup =>
    {
        _view = (InventoryItemUsePopup)popup;
        _view.OnInitialize(this);
    });

    /// <summary>Fills up energy from the bag, with the refill that gives most of it.</summary>
    /// <param name="points">How much the player lacks: as many pieces are proposed.</param>
    /// <param name="step">The big step.</param>
    /// <param name="popups">Above which popup it opens.</param>
    /// <returns>False when there is no refill, which the player is told.</returns>
    public async Task<bool> OpenRefillAsync(int apCurrencyId, int points, int step, PopupManager popups)
    {
        if (ApDataManager.GetRefills(apCurrencyId) is not [var refill, ..]
            || UIUtils.GetRewardData(RewardType.Item, refill.Stack.ItemMetaId, (int)Math.Min(refill.Stack.Count, int.MaxValue), 0) is not { } item)
        {
            ToastManager.ShowSystemMsgGetSystemStringId("Inventory_NoAPItem");
            return false;
        }

        SetData(item, refill.Stack.Id, (points + refill.Points - 1) / refill.Points, step);
        SetActionOnUse(null);
        await OnStartContentAsync(popups);
        return true;
    }

    public void OnReqUse(int count)
    {
        if (Data != null) NetworkHandler.Inventory.UseAsync(NetworkHandler.TransactionId, Data.InventoryId, count, OnResUse);
    }

    private void OnResUse(ItemUseResponse answer) => UsedItems.Take(answer.Consumes, answer.Acquires, _view, _doneUse);

    public sealed record UseData(long InventoryId, int DefaultCount, int NeedCount, RewardListItem.RewardListItemData ListItemData);
}
