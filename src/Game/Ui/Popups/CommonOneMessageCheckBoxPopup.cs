using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Popups;

/// <summary>A question that need not come again. Each way out but "yes" also counts as closing it.</summary>
public sealed class CommonOneMessageCheckBoxPopup : Popup
{
    [Bind] private GameObject? _goTitle;
    [Bind] private Text? _txtTitle;
    [Bind] private Text _txtMessage;
    [Bind] private Text? _txtCheckBox;
    [Bind] private Toggle _btnCheckBox;
    [Bind] private Button _btnCancel;
    [Bind] private Button _btnConfirm;

    private Action<bool>? _onCheckBox;
    private Action? _doneConfirm;
    private Action? _doneCancel;
    private Action? _doneClose;

    public void Initialize(
        string title, string message, string leftName, string rightName, string checkBoxString, Action? doneClose, Action? doneLeft, Action? doneRight,
        Action<bool>? onCheckBox)
    {
        (_doneClose, _doneCancel, _doneConfirm, _onCheckBox) = (doneClose, doneLeft, doneRight, onCheckBox);
        if (_goTitle != null) _goTitle.SetActive(title.Length > 0);
        if (_txtTitle != null) _txtTitle.Value = title;
        _txtMessage.Value = message;
        if (_txtCheckBox != null) _txtCheckBox.Value = checkBoxString;
        _btnCheckBox.SetQuietly(false);
        _btnCancel.Text = leftName;
        _btnConfirm.Text = rightName;
    }

    public override void Close()
    {
        var (doneClose, onCheckBox) = (_doneClose, _onCheckBox);
        (_doneClose, _onCheckBox) = (null, null);
        doneClose?.Invoke();
        onCheckBox?.Invoke(_btnCheckBox.IsOn);
        base.Close();
    }

    protected override void OnStarted()
    {
        _btnConfirm.SetClick(OnClick_Confirm);
        _btnCancel.SetClick(OnClick_Cancel);
    }

    private void OnClick_Confirm()
    {
        _doneClose = null;
        _doneConfirm?.Invoke();
        Close();
    }

    private void OnClick_Cancel()
    {
        _doneCancel?.Invoke();
        Close();
    }
}
