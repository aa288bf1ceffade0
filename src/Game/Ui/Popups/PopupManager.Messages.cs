using System.Globalization;
using Game.Services.Texts;

namespace Game.Ui.Popups;

/// <content>Messages and questions. Those of the system stand above all scenes, and only one of them at a time.</content>
public abstract partial class PopupManager
{
    private static string Approve => LocalText.GetSystemString("Sys_Msg_Common_Approve");

    private static string Cancel => LocalText.GetSystemString("Sys_Msg_Common_Cancel");

    public void OpenSystemPopupOnTop(string message, Action? done, bool isDimmedCloseable = false) =>
        GamePopupManager.Instance.OpenMessage(PopupId.CommonMessageSystemOnTop, isDimmedCloseable, new("", message, Approve, "", done, null, done));

    public void OpenMessagePopup(string message, bool isDimmedCloseable = true) => OpenMessagePopup("", message, null, isDimmedCloseable);

    public void OpenMessagePopup(string message, Action? done, bool isDimmedCloseable = false) => OpenMessagePopup("", message, done, isDimmedCloseable);

    public void OpenMessagePopup(string title, string message, bool isDimmedCloseable = false) => OpenMessagePopup(title, message, null, isDimmedCloseable);

    /// <summary>There is only one way on, so the back key takes it too: somebody may wait for it.</summary>
    public void OpenMessagePopup(string title, string message, Action? done, bool isDimmedCloseable = false) =>
        OpenMessage(PopupId.CommonMessageConfirm, isDimmedCloseable, new(title, message, Approve, "", done, null, done));

    public void OpenMessagePopup_ConfirmCancel(string message, Action? doneConfirm, bool isDimmedCloseable = false) =>
        OpenMessagePopup_ConfirmCancel("", message, doneConfirm, isDimmedCloseable);

    public void OpenMessagePopup_ConfirmCancel(string title, string message, Action? doneConfirm, bool isDimmedCloseable = false) =>
        OpenMessagePopup_ConfirmCancel(title, message, Approve, Cancel, doneConfirm, isDimmedCloseable);

    public void OpenMessagePopup_ConfirmCancel(string title, string message, Action? doneConfirm, Action? doneCancel, bool isDimmedCloseable = false) =>
        OpenMessagePopup_ConfirmCancel(title, message, Approve, Cancel, doneConfirm, doneCancel, isDimmedCloseable);

    public void OpenMessagePopup_ConfirmCancel(
        string title, string message, string confirm, string cancel, Action? doneConfirm, bool isDimmedCloseable = false, Stake stake = Stake.None) =>
        OpenMessagePopup_ConfirmCancel(title, message, confirm, cancel, doneConfirm, null, null, isDimmedCloseable, stake);

    public void OpenMessagePopup_ConfirmCancel(
        string title, string message, string confirm, string cancel, Action? doneConfirm, Action? doneCancel, bool isDimmedCloseable = false) =>
        OpenMessagePopup_ConfirmCancel(title, message, confirm, cancel, doneConfirm, doneCancel, doneCancel, isDimmedCloseable);

    public void OpenMessagePopup_ConfirmCancel(
        string title, string message, string confirm, string cancel, Action? doneConfirm, Action? doneCancel, Action? doneEsc, bool isDimmedCloseable = false,
        Stake stake = Stake.None) =>
        OpenMessage(PopupId.CommonMessageConfirmCancel, isDimmedCloseable, new(title, message, confirm, cancel, doneConfirm, doneCancel, doneEsc, stake));

    /// <summary>Asks before something is taken from the player.</summary>
    /// <param name="deed">What the key says. Beside "Cancel", a mere "OK" could mean that something is called off.</param>
    public void OpenMessagePopup_Deed(
        string title, string message, string deed, Stake stake, Action? done, Action? doneCancel = null, bool isDimmedCloseable = false) =>
        OpenMessagePopup_ConfirmCancel(title, message, deed, Cancel, done, doneCancel, doneCancel, isDimmedCloseable, stake);

    public void OpenMessagePopup_YesNo(string message, Action? doneYes = null, Action? doneNo = null, bool isDimmedCloseable = false)
    {
        string yes = LocalText.GetSystemString("Sys_Msg_Common_Yes");
        OpenMessagePopup_ConfirmCancel("", message, yes, LocalText.GetSystemString("Sys_Msg_Common_No"), doneYes, doneNo, doneNo, isDimmedCloseable);
    }

    /// <summary>A fault of the line or the server, with another try.</summary>
    public void OpenSystemErrorPopup(string message, Action? doneRetry = null, Action? close = null, bool isDimmedCloseable = false)
    {
        string retry = LocalText.GetSystemString("Sys_Msg_Common_Retry");
        string title = LocalText.GetSystemString("Sys_Msg_Common_Error");
        GamePopupManager.Instance.OpenMessage(PopupId.CommonMessageSystemError, isDimmedCloseable, new(title, message, retry, Cancel, doneRetry, close, close));
    }

    /// <summary>The same; a request that failed may be sent again, or the game starts anew.</summary>
    public void OpenRetryPopup(string message, Action? doneRetry, Action? close, bool isDimmedCloseable = false) =>
        OpenSystemErrorPopup(message, doneRetry, close, isDimmedCloseable);

    public void OpenMessagePopup_Notice(string message, Action? done, bool isDimmedCloseable = false) =>
        OpenMessagePopup_ConfirmCancel(LocalText.GetSystemString("Sys_Msg_Common_Notice"), message, done, isDimmedCloseable);

    public void OpenMessagePopup_Notice(int errorCode, Action? done, bool isDimmedCloseable = false) =>
        OpenMessagePopup_Notice(LocalText.GetSystemString(errorCode.ToString(CultureInfo.InvariantCulture)), done, isDimmedCloseable);

    /// <summary>Confirms itself at its end, which is given in Unix seconds.</summary>
    /// <inheritdoc cref="OpenMessagePopup_Deed"/>
    public void OpenMessageTimePopup_Deed(
        string title, string message, string timeDesc, string deed, long endTime, Stake stake, Action? done, bool isDimmedCloseable = false) =>
        OpenMultiPopup(
            PopupId.CommonMessageTime,
            popup =>
            {
                var question = (CommonMessageTimePopup)popup;
                question.Initialize(title, message, timeDesc, deed, Cancel, endTime, done, null);
                question.SetStake(stake);
            },
            isDimmedCloseable);

    /// <param name="onCheckBox">Hears how the box stands when the popup closes.</param>
    public void OpenMessageCheckBoxPopup(
        string title, string message, string message2, string leftName, string rightName, string checkBoxString, Action? doneLeft = null,
        Action? doneRight = null, Action<bool>? onCheckBox = null, bool isDimmedCloseable = true) =>
        OpenMultiPopup(
            PopupId.CommonMessageCheckBox,
            popup => ((CommonMessageCheckBoxPopup)popup).Initialize(
                title, message, message2, leftName, rightName, checkBoxString, doneLeft, doneRight, onCheckBox),
            isDimmedCloseable);

    /// <param name="doneClose">For every way out but the right button.</param>
    /// <param name="onCheckBox">Hears how the box stands when the popup closes.</param>
    public void OpenOneMessageCheckBoxPopup(
        string title, string message, string leftName, string rightName, string checkBoxString, Action? doneClose = null, Action? doneLeft = null,
        Action? doneRight = null, Action<bool>? onCheckBox = null, bool isDimmedCloseable = true) =>
        OpenMultiPopup(
            PopupId.CommonOneMessageCheckBox,
            popup => ((CommonOneMessageCheckBoxPopup)popup).Initialize(
                title, message, leftName, rightName, checkBoxString, doneClose, doneLeft, doneRight, onCheckBox),
            isDimmedCloseable);

    private void OpenMessage(PopupId id, bool isDimmedCloseable, Message text) => OpenMultiPopup(id, popup => text.Fill((MessagePopup)popup), isDimmedCloseable);

    private sealed record Message(string Title, string Body, string Confirm, string Cancel, Action? OnConfirm, Action? OnCancel, Action? OnEscape, Stake Stake = Stake.None)
    {
        public void Fill(MessagePopup popup)
        {
            popup.Initialize(Title, Body, Confirm, Cancel, OnConfirm, OnCancel, OnEscape);
            popup.SetStake(Stake);
        }
    }
}
