using Game.Services.Texts;

namespace Game.Ui.Popups;

/// <content>Prices and guides.</content>
public abstract partial class PopupManager
{
    /// <summary>Asks before something is bought.</summary>
    /// <param name="confirm">What the key says; empty for "buy".</param>
    public void OpenMessageCurrencyPopup_ConfirmCancel(
        string title, string message, int consumeId, long needAmount, Action? doneConfirm = null, Action? doneCancel = null, string confirm = "",
        CommonCurrencyPopup.ConsumeType consumeType = CommonCurrencyPopup.ConsumeType.Currency, bool isDimmedCloseable = true) =>
        OpenMessageCurrencyPopup_ConfirmCancel(title, message, "", consumeType, consumeId, needAmount, confirm, doneConfirm, doneCancel, isDimmedCloseable);

    /// <inheritdoc cref="CommonCurrencyPopup.Initialize"/>
    public void OpenMessageCurrencyPopup_ConfirmCancel(
        string title, string message, string message2, CommonCurrencyPopup.ConsumeType consumeType, int consumeId, long needAmount, string confirm = "",
        Action? doneConfirm = null, Action? doneCancel = null, bool isDimmedCloseable = true)
    {
        if (confirm.Length == 0) confirm = LocalText.GetString("Common_Btn_Purchase");
        OpenMultiPopup(
            PopupId.CommonCurrency,
            popup => ((CommonCurrencyPopup)popup).Initialize(title, message, message2, confirm, consumeType, consumeId, needAmount, doneConfirm, doneCancel),
            isDimmedCloseable);
    }

    /// <inheritdoc cref="CommonCurrency2Popup.Initialize"/>
    public void OpenMessageCurrencyPopup2_ConfirmCancel(
        int currencyId1, int currencyId2, long needAmount1, long needAmount2, string title, string message, string confirm, Action? doneConfirm = null,
        Action? doneCancel = null, Action? closeAction = null, bool isDimmedCloseable = true)
    {
        string cancel = LocalText.GetString("Common_Btn_Close");
        OpenMultiPopup(
            PopupId.CommonCurrency2,
            popup => ((CommonCurrency2Popup)popup).Initialize(
                currencyId1, currencyId2, needAmount1, needAmount2, title, message, confirm, cancel, doneConfirm, doneCancel, closeAction),
            isDimmedCloseable);
    }

    public void OpenGuidePopup(GuidePopup.GuideData data, bool isDimmedCloseable = true) =>
        OpenMultiPopup(PopupId.CommonGuide, popup => ((GuidePopup)popup).Initialize(data), isDimmedCloseable);
}
