using Game.Services.Texts;
using Game.Shell;
using Game.Ui.Rows.Rewards;
using QvEngine;

namespace Game.Ui.Popups;

/// <content>Rewards, things, boxes, prices and guides.</content>
public abstract partial class PopupManager
{
    private static string RewardTitle => LocalText.GetString("Popup_Common_Reward_Title");

    /// <summary>Shows what the player just got. Heroes, costumes and helpers make their entrance first, one after the other.</summary>
    public void OpenRewardPopup(List<RewardListItem.RewardListItemData> rewards, Action? doneClose = null, string title = "", bool isDimmedCloseable = true) =>
        _ = OpenRewardPopupAsync<CommonRewardPopup>(
            PopupId.CommonReward, rewards, popup => popup.UpdateView(title.Length > 0 ? title : RewardTitle, rewards, doneClose), isDimmedCloseable);

    /// <summary>The same for whoever has more to show: it ends when the player has seen everything.</summary>
    public async Task ShowRewards(List<RewardListItem.RewardListItemData> rewards, string title)
    {
        await OpenRewardPopupAsync<CommonRewardPopup>(PopupId.CommonReward, rewards, popup => popup.UpdateView(title, rewards, null), true);
        await Popup.UntilClosed(GetTopPopup());
    }

    /// <param name="doneOpen">When the popup is there, after the heroes.</param>
    public void OpenRewardPopup(List<RewardListItem.RewardListItemData> rewards, Action? doneOpen, Action? doneClose, bool isDimmedCloseable = false) =>
        _ = OpenRewardPopupAsync<CommonRewardPopup>(PopupId.CommonReward, rewards, popup =>
        {
            popup.UpdateView(RewardTitle, rewards, doneClose);
            doneOpen?.Invoke();
        }, isDimmedCloseable);

    /// <summary>Ends when the popup is there, after the heroes.</summary>
    public Task OpenRewardPopupWithMessage(
        string title, string desc, List<RewardListItem.RewardListItemData> rewards, Action? doneClose = null, bool isDimmedCloseable = true) =>
        OpenRewardPopupAsync<CommonHighRewardPopup>(
            PopupId.CommonReward2, rewards, popup => popup.UpdateView(title, desc, rewards, doneClose), isDimmedCloseable);

    public void OpenHighRewardPopup(
        string title, string desc, List<RewardListItem.RewardListItemData> rewards, Action? doneClose = null, bool isDimmedCloseable = true) =>
        _ = OpenRewardPopupAsync<CommonHighRewardPopup>(
            PopupId.CommonHighReward, rewards, popup => popup.UpdateView(title, desc, rewards, doneClose), isDimmedCloseable);

    /// <summary>Shows what there is to win.</summary>
    public void OpenPreviewRewardListPopup(List<RewardListItem.RewardListItemData> rewards, Action? doneClose = null, bool isDimmedCloseable = true) =>
        OpenMultiPopup(PopupId.CommonRewardList, popup => ((CommonRewardListPopup)popup).Initialize(rewards, doneClose), isDimmedCloseable);

    /// <summary>The entrances of new heroes, costumes and helpers. Each waits until the one before is closed; one that cannot be shown is passed by.</summary>
    public async Task OpenRewardDirectedPopup(IReadOnlyList<RewardListItem.RewardListItemData> rewards)
    {
        foreach (var reward in rewards)
            try
            {
                await Popup.UntilClosed(await OpenPersonPopup(reward, true));
            }
            catch (Exception fault)
            {
                // The reward is the player's already, and whoever opened the popup waits for its end.
                Log.Error($"The entrance of {reward.RewardType} {reward.MetaId}", fault);
            }
    }

    /// <summary>Says what a thing is. Heroes, costumes and helpers have popups of their own, which answer to nobody.</summary>
    /// <param name="isHasCount">Whether it also says how many the player has.</param>
    public void OpenItemInfoPopup(RewardListItem.RewardListItemData? reward, bool isHasCount = true, Action? doneClose = null, bool isDimmedCloseable = true)
    {
        if (reward is null) return;
        reward.ReasonItemData = null;
        if (reward.RewardType is RewardListItem.RewardType.Hero or RewardListItem.RewardType.HeroCostume or RewardListItem.RewardType.HelperPortrait)
            _ = OpenPersonPopup(reward, false);
        else OpenMultiPopup(PopupId.CommonItemInfo, popup => ((CommonItemInfoPopup)popup).Initialize(reward, isHasCount, doneClose), isDimmedCloseable);
    }

    /// <summary>Opens the boxes of one place in the bag.</summary>
    public void OpenConsumableBoxPopup(
        long slotId, RewardListItem.RewardListItemData box, Action? doneConfirm = null, Action? doneClose = null, bool isDimmedCloseable = true) =>
        OpenMultiPopup(
            PopupId.CommonConsumableBox, popup => ((CommonConsumableBoxPopup)popup).Initialize(slotId, box, doneConfirm, doneClose), isDimmedCloseable);

    /// <summary>Shows what is in a box.</summary>
    public void OpenBoxItemInfoPopup(RewardListItem.RewardListItemData box, Action? doneClose = null, bool isDimmedCloseable = true) =>
        OpenMultiPopup(PopupId.CommonBoxItemInfo, popup => ((CommonBoxItemInfoPopup)popup).Initialize(box, doneClose), isDimmedCloseable);

    /// <summary>The popup about a hero, a hero's costume or a helper. Null for everything else.</summary>
    private Task<Popup?> OpenPersonPopup(RewardListItem.RewardListItemData reward, bool isEntrance)
    {
        var tables = GameService.Instance.MetaTableManager;
        switch (reward.RewardType)
        {
            case RewardListItem.RewardType.Hero when tables.UnitRepository.Get(reward.MetaId) is { } unit:
                return OpenCommonUnitInfoPopup(unit, isEntrance, isRewarded: isEntrance);
            case RewardListItem.RewardType.HeroCostume when tables.UnitCostumeRepository.Get(reward.MetaId) is { } costume:
                return OpenCostumeInfoPopup(costume, isEntrance);
            case RewardListItem.RewardType.HelperPortrait when tables.HelperRepository.Get(reward.MetaId) is { } helper:
                return OpenCommonHelperInfoPopup(helper, isEntrance, isEntrance);
            default:
                return Task.FromResult<Popup?>(null);
        }
    }

    private async Task OpenRewardPopupAsync<T>(PopupId id, IReadOnlyList<RewardListItem.RewardListItemData> rewards, Action<T> fill, bool isDimmedCloseable)
        where T : Popup
    {
        await OpenRewardDirectedPopup(rewards);
        if (this != null) OpenMultiPopup(id, popup => fill((T)popup), isDimmedCloseable);
    }
}
