using Game.Data;
using Game.Ui.Popups;

namespace Game.Features.Events;

/// <content>The month's calendar. It is one for each player, and its state is in the data manager.</content>
public sealed partial class EventContent
{
    /// <summary>Takes the presents of these days.</summary>
    public void OnReqMonthlyAttendanceRewardGet(EventInfoData info, List<int> days)
    {
        if (days.Count == 0) return;
        NetworkHandler.Event.AttendanceRewardRecvAsync(days, answer =>
        {
            DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.RewardItems);
            DataManager.Event.SetAttendanceInfoResponse(answer);
            DataManager.Badge.SetData(BadgeDataManager.Category.Event);
            if (IsGone) return;
            UpdateEventView(info);
            OnBadges();
            OnRewardPopup(answer.RewardItems);
        });
    }

    /// <summary>All presents of the month.</summary>
    public void OnRewardInfo() =>
        PopupManager.OpenPopup(PopupId.EventMonthlyAttendanceRewardInfo, static popup => ((EventMonthlyAttendanceRewardInfoPopup)popup).UpdateView());
}
