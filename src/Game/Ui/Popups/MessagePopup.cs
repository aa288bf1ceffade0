using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Popups;

/// <summary>
/// A message with one or two buttons. It closes before the action of the button runs, so that the action may open the next one. Whoever
/// leaves it by the back key gets the action for that. A tap beside it only closes it: whoever waits for an answer adds a close action.
/// </summary>
public class MessagePopup : Popup
{
    private const float ShortBoard = 300;
    private const float LongestBoard = 1000;
    private const float ShortMessage = 70;

    [Bind] private Transform _rtView;
    [Bind] private GameObject? _goTitle;
    [Bind] private Text? _txtTitle;
    [Bind] private Text _txtMessage;
    [Bind] private Button? _btnCancel;
    [Bind] private Button? _btnConfirm;

    /// <summary>Stands in for the usual key when something is lost by it.</summary>
    [Bind] private Button? _btnDanger;

    private Action? _doneConfirm;
    private Action? _doneCancel;
    private Action? _doneEsc;

    /// <param name="onEscape">For the back key. Where the second key is the one that does it, this is not what <paramref name="onCancel"/> is.</param>
    public void Initialize(string title, string message, string confirm, string cancel, Action? onConfirm, Action? onCancel, Action? onEscape)
    {
        if (_btnDanger != null) _btnDanger.Text = confirm;
        if (_btnConfirm != null) _btnConfirm.Text = confirm;
        if (_btnCancel != null) _btnCancel.Text = cancel;
        Initialize(title, message, onConfirm, onCancel, onEscape);
    }

    public void SetStake(Stake stake)
    {
        if (stake == Stake.Spends && _btnConfirm != null) _btnConfirm.NeedsTouch = true;
        if (stake != Stake.Loses || _btnDanger == null) return;
        if (_btnConfirm != null) _btnConfirm.GameObject.SetActive(false);
        _btnDanger.GameObject.SetActive(true);
    }

    public override bool OnClick_Escape()
    {
        if (!base.OnClick_Escape()) return false;
        _doneEsc?.Invoke();
        return true;
    }

    protected void Initialize(string title, string message, Action? onConfirm, Action? onCancel, Action? onEscape)
    {
        (_doneConfirm, _doneCancel, _doneEsc) = (onConfirm, onCancel, onEscape);
        if (_goTitle != null) _goTitle.SetActive(title.Length > 0);
        if (_txtTitle != null) _txtTitle.Value = title;
        SetMessage(message);
    }

    protected virtual void OnClick_Confirm()
    {
        Close();
        _doneConfirm?.Invoke();
    }

    protected virtual void OnClick_Cancel()
    {
        Close();
        _doneCancel?.Invoke();
    }

    protected override void OnStarted()
    {
        if (_btnConfirm != null) _btnConfirm.Clicked += OnClick_Confirm;
        if (_btnDanger != null) _btnDanger.Clicked += OnClick_Confirm;
        if (_btnCancel != null) _btnCancel.Clicked += OnClick_Cancel;
    }

    /// <summary>The board grows with its text.</summary>
    private void SetMessage(string message)
    {
        _txtMessage.Value = message;
        float height = _txtMessage.PreferredHeight;
        _rtView.Height = height <= ShortMessage ? ShortBoard : Math.Clamp(height + ShortBoard - ShortMessage, ShortBoard, LongestBoard);
    }
}
