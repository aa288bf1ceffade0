using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Popups;

/// <summary>Asks before something is paid for. Without enough for it the key is grey, and a tap says why.</summary>
public abstract class PricePopup : Popup
{
    private const float ShortMessage = 70;
    private const float LongestMessage = 700;

    [Bind] private Transform _rtView;
    [Bind] private GameObject _goTitle;
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtMessage;
    [Bind] private Button _btnCancel;
    [Bind] private Button _btnConfirm;

    private Action? _doneConfirm;
    private Action? _doneCancel;

    /// <summary>Whether the player has enough.</summary>
    protected bool CanPay
    {
        set => _btnConfirm.LooksEnabled = value;
    }

    public override bool OnClick_Escape()
    {
        if (!base.OnClick_Escape()) return false;
        if (!IsOpened) _doneCancel?.Invoke();
        return true;
    }

    /// <param name="cancel">Null leaves the word of the layout.</param>
    /// <param name="extraHeight">What else the board holds this time.</param>
    protected void Ask(string title, string message, string confirm, string? cancel, Action? doneConfirm, Action? doneCancel, float extraHeight = 0)
    {
        (_doneConfirm, _doneCancel) = (doneConfirm, doneCancel);
        _goTitle.SetActive(title.Length > 0);
        _txtTitle.Value = title;
        _txtMessage.Value = message;
        _rtView.Height += Math.Clamp(_txtMessage.PreferredHeight - ShortMessage, 0, LongestMessage) + extraHeight;
        _btnConfirm.Text = confirm;
        if (cancel != null) _btnCancel.Text = cancel;
    }

    protected override void OnStarted()
    {
        _btnConfirm.Clicked += OnClick_Confirm;
        _btnCancel.Clicked += OnClick_Cancel;
    }

    private void OnClick_Confirm()
    {
        if (!_btnConfirm.LooksEnabled)
        {
            ToastManager.ShowSystemMsgStringId("Sys_Msg_Require_Currency");
            return;
        }

        _doneConfirm?.Invoke();
        Close();
    }

    private void OnClick_Cancel()
    {
        _doneCancel?.Invoke();
        Close();
    }
}
