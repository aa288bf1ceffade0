using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Popups;

/// <summary>A message with a second text and a box to tick. Whoever asked hears how the box stands, however the player leaves.</summary>
public sealed class CommonMessageCheckBoxPopup : MessagePopup
{
    [Bind] private Text? _txtMessage2;
    [Bind] private Text? _txtCheckBox;
    [Bind] private Toggle _btnCheckBox;

    private Action<bool>? _onCheckBox;

    public void Initialize(
        string title, string message, string message2, string leftName, string rightName, string checkBoxString, Action? doneLeft, Action? doneRight,
        Action<bool>? onCheckBox)
    {
        Initialize(title, message, rightName, leftName, doneRight, doneLeft, onEscape: null);
        _onCheckBox = onCheckBox;
        _btnCheckBox.SetQuietly(false);
        if (_txtMessage2 != null) _txtMessage2.Value = message2;
        if (_txtCheckBox != null) _txtCheckBox.Value = checkBoxString;
    }

    public override void Close()
    {
        var onCheckBox = _onCheckBox;
        _onCheckBox = null;
        onCheckBox?.Invoke(_btnCheckBox.IsOn);
        base.Close();
    }
}
