using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Popups;

/// <summary>
/// A popup that shows something and that one only leaves. Whoever opened it hears of that once, when it is closed already: the next one may
/// come then.
/// </summary>
public abstract class InfoPopup : Popup
{
    [Bind] private Button _btnClose;

    private Action? _doneClose;

    public override void OnClick_Beside() => Leave();

    public override bool OnClick_Escape()
    {
        if (!base.OnClick_Escape()) return false;

        // The key may have had something else to do than to close the popup.
        if (!IsOpened) Tell();
        return true;
    }

    protected override void OnStarted() => _btnClose.Clicked += Leave;

    protected void SetDoneClose(Action? doneClose) => _doneClose = doneClose;

    protected virtual void Leave()
    {
        Close();
        Tell();
    }

    /// <summary>Goes on with what waits for the end of this popup.</summary>
    internal void Tell()
    {
        var done = _doneClose;
        _doneClose = null;
        done?.Invoke();
    }
}
