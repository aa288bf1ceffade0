using Game.Data;
using Game.Shell;
using Game.Ui.Rows.Rewards;
using QvApiModels.League;
using QvApiModels.Member;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Popups;

/// <content>Popups that belong to a feature but are opened from everywhere.</content>
public abstract partial class PopupManager
{
    public void OpenGuildMessagePopup(int markId, string message, Action? done = null, bool isDimmedCloseable = false) =>
        OpenFor(PopupId.GuildMessageConfirm, new GuildNews(markId, message, done), isDimmedCloseable);

    /// <param name="confirm">What the key says.</param>
    public void OpenGuildMessagePopup(int markId, string message, string confirm, Action? done, bool isDimmedCloseable = false) =>
        OpenFor(PopupId.GuildMessageConfirm, new GuildNews(markId, message, done, confirm), isDimmedCloseable);

    public void OpenChargeApPopup(ApCharge offer, bool isDimmedCloseable = true) => OpenFor(PopupId.ChargeAp, offer, isDimmedCloseable);

    public void OpenChargeDiaPopup(int chargeCount, bool isDimmedCloseable = true) => OpenFor(PopupId.ChargeDia, chargeCount, isDimmedCloseable);

    public void OpenUserInfoPopup(Profile profile, Action? doneClose = null, bool isDimmedCloseable = true) =>
        OpenFor(PopupId.CommonUserInfo, new ProfileToShow(profile, doneClose), isDimmedCloseable);

    public void OpenShopBuyInfoPopup(
        RewardListItem.RewardListItemData reward, RewardType priceType, int priceId, long priceAmount, Action? doneBuy = null, bool isDimmedCloseable = true) =>
        OpenFor(PopupId.ShopBuyInfo, new GoodsToBuy(reward, priceType, priceId, priceAmount, doneBuy), isDimmedCloseable);

    /// <returns>The popup, or null when it cannot be loaded.</returns>
    public Task<Popup?> OpenCommonUnitInfoPopup(
        UnitData unit, bool isAnim, bool isNew = false, bool isRewarded = false, UnitCostumeData? costume = null, int promoteCount = 0, bool isDimmedCloseable = true) =>
        OpenForAsync(PopupId.CommonUnitInfo, new UnitToShow(unit, costume, promoteCount, isAnim, isNew, isRewarded), isDimmedCloseable);

    /// <inheritdoc cref="OpenCommonUnitInfoPopup"/>
    public Task<Popup?> OpenCostumeInfoPopup(UnitCostumeData costume, bool isEntrance) => OpenForAsync(
        PopupId.CommonUnitInfo,
        new UnitToShow(GameService.Instance.MetaTableManager.UnitRepository.GetOrThrow(costume.UnitId), costume, 0, isEntrance, false, isEntrance) { IsAboutCostume = true },
        true);

    /// <inheritdoc cref="OpenCommonUnitInfoPopup"/>
    public Task<Popup?> OpenCommonHelperInfoPopup(HelperData helper, bool isAnim, bool isRewarded = false, bool isDimmedCloseable = true) =>
        OpenForAsync(PopupId.CommonHelperInfo, new HelperToShow(helper, isAnim, isRewarded), isDimmedCloseable);

    /// <inheritdoc cref="OpenCommonUnitInfoPopup"/>
    public Task<Popup?> OpenCommonUnitAppearSpeech(string speechKey) => OpenForAsync(PopupId.CommonUnitAppearSpeech, new UnitSpeech(speechKey), false);

    /// <inheritdoc cref="OpenCommonUnitInfoPopup"/>
    public Task<Popup?> OpenLeagueLobbyEndPopup(LeagueLobby leagueLobby) => OpenForAsync(PopupId.LeagueEnd, leagueLobby, true);

    private static Task Fill<T>(Popup popup, T what) => popup is IPopupFor<T> wanted
        ? wanted.ShowAsync(what)
        : throw new InvalidOperationException($"{popup.GetType().Name} has to be an {nameof(IPopupFor<T>)} for {typeof(T).Name}.");

    /// <summary>Who is blocked, and a way to block this player.</summary>
    public void OpenBlackListPopup(Profile profile) => OpenFor(PopupId.CommonUserBlackList, profile, true);

    private void OpenFor<T>(PopupId id, T what, bool isDimmedCloseable) => OpenMultiPopup(id, popup => _ = Fill(popup, what), isDimmedCloseable);

    private async Task<Popup?> OpenForAsync<T>(PopupId id, T what, bool isDimmedCloseable)
    {
        var popup = await OpenPopupAsync(id, isDimmedCloseable);
        if (popup != null) await Fill(popup, what);
        return popup;
    }
}
