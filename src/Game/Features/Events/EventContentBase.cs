using Game.Data;
using Game.Lobby;
using Game.Ui;
using QvApiModels.Common;

namespace Game.Features.Events;

/// <summary>What the page of events and those at the door have in common: how presents are taken, and how one gets to where a deed is done.</summary>
public abstract class EventContentBase : ContentBase
{
    /// <summary>Leaves the events.</summary>
    public abstract void ClosePopup();

    /// <summary>Takes the presents of these goals. The server pays each once.</summary>
    /// <param name="info">The event, which afterwards has the new state of its missions.</param>
    /// <param name="metaIds">The rows of the goals. None asks for nothing.</param>
    /// <param name="doneClose">When the player has seen what came.</param>
    public void OnReqReceiveEventReward(EventInfoData info, List<int> metaIds, Action? doneClose = null)
    {
        if (metaIds.Count == 0) return;
        var (type, groupNum) = info.Played;
        NetworkHandler.Event.ReceiveEventRewardAsync(EventDataManager.GetEventTypeConvert(type), groupNum, metaIds, answer =>
        {
            DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.Reward);
            if (info.EventSeasonPasses is { } pass) pass.SeasonPoint = answer.SeasonPassPoint;
            if (answer.Event != null) info.SetMissions(answer.Event);
            // The list may have been read anew since.
            DataManager.Event.UpdateEventMission(type, groupNum, answer.Event);
            RefreshBadges();
            if (IsGone) return;
            UpdateEventView(info);
            OnRewardPopup(answer.Reward, doneClose);
        });
    }

    /// <summary>Goes where a deed is done. The events close once the player is there.</summary>
    public void OnShortCut(string? shortCut) => LobbyScene.GoTo(shortCut, ClosePopup);

    /// <summary>Something of this event has changed: whoever shows it draws it again.</summary>
    protected abstract void UpdateEventView(EventInfoData info);

    /// <summary>The server says anew for which events something waits.</summary>
    public void RefreshBadges() => DataManager.Mission.OnReqMissionLobbyAlarm(() =>
    {
        DataManager.Badge.SetData(BadgeDataManager.Category.Event);
        if (!IsGone) OnBadges();
    });

    protected virtual void OnBadges() { }

    protected static void OnRewardPopup(List<RewardItem>? rewards, Action? doneClose = null)
    {
        if (rewards is { Count: > 0 }) PopupManager.OpenRewardPopup(UIUtils.GetRewardList(rewards), doneClose);
    }
}
