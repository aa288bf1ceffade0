using Game.Data;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Common;

namespace Game.Features.Bag;

/// <summary>What happens when things were used up.</summary>
internal static class UsedItems
{
    /// <summary>Books what was spent and gained, whether the popup is still there or not, and shows the gain in its place.</summary>
    /// <param name="done">Hears of it once that is under way.</param>
    public static void Take(List<RewardItem>? spent, List<RewardItem>? gained, Popup? popup, Action? done)
    {
        var inventory = GameService.Instance.DataManager.Inventory;
        PopupManager popups = GameService.Instance.PopupManager;
        inventory.UpdateReward(InventoryUpdateType.Consume, spent);
        inventory.UpdateReward(InventoryUpdateType.Acquires, gained);
        if (popup != null)
        {
            if (popup.Manager != null) popups = popup.Manager;
            if (popup.IsOpened) popup.Close();
        }

        if (gained is { Count: > 0 }) popups.OpenRewardPopup(UIUtils.GetRewardList(gained));
        done?.Invoke();
    }
}
