using Game.Data;
using Game.Services.Texts;
using Game.Ui.Popups;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Events;

/// <content>Events that let the player choose one of several, once.</content>
public sealed partial class EventContent
{
    /// <summary>Asks whether the player means it, and puts the chosen event in the place of the choice.</summary>
    public void OnReqChoice(EventChoiceGroupData offer)
    {
        if (!CanStartChoiceEvent(offer)) return;
        // It is there when the player has said yes.
        _ = DataManager.Event.ReadPictures([offer.ImageResource]);
        string name = LocalText.GetString(MetaTableManager.UnitRepository.Get(offer.HeroId)?.StrName);
        string question = LocalText.GetStringFormat("Event_Msg_Popup_Select_Check", name);
        if (DataManager.Hero.ContainsUnitMetaId(offer.HeroId)) question += "\n\n" + LocalText.GetStringFormat("Event_Msg_Popup_Select_Known", name);
        PopupManager.OpenMessagePopup_Deed("", question, LocalText.GetStringFormat("Event_Partner_Start", name), Stake.Loses, () =>
            NetworkHandler.Event.SetEventCheckPointAsync(EventDataManager.GetEventTypeConvert(offer.EventType), offer.GroupNum, answer =>
            {
                DataManager.Event.UpdateEventInfo(answer);
                RefreshBadges();
                if (!IsOpen || DataManager.Event.GetEventInfo(offer.EventType, offer.GroupNum) is not { } info) return;
                SetEventData();
                _view!.TransitionChoiceEventListView(info);
            }));
    }

    /// <summary>Some wait until the player has come far enough.</summary>
    public static bool CanChoose(EventChoiceGroupData offer) =>
        offer.EventUnlockType == EventUnlockType.StageClear && DataManager.Campaign.ClearedStage?.StageId >= offer.EventUnlockValue;

    /// <summary>One that waits says so.</summary>
    private static bool CanStartChoiceEvent(EventChoiceGroupData offer)
    {
        if (CanChoose(offer)) return true;
        ToastManager.ShowSystemMsgStringId(offer.StrUnlockToastMsg ?? "");
        return false;
    }
}
