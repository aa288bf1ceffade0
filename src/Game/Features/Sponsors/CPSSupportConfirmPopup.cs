using Game.Ui.Popups;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Sponsors;

/// <summary>Asks before it counts: to support somebody, or to stop.</summary>
public sealed class CPSSupportConfirmPopup : Popup
{
    [Bind] private Text _txtAsk;
    [Bind] private Text _txtRigtPayCode;
    [Bind] private Button _btnCancel;
    [Bind] private Button _btnConfirm;

    private Action? _confirmAction;

    public void SetData(string question, string payCode, Action confirmed)
    {
        (_txtAsk.Value, _txtRigtPayCode.Value) = (question, payCode);
        _confirmAction = confirmed;
    }

    protected override void OnStarted()
    {
        _btnCancel.Clicked += Close;
        _btnConfirm.Clicked += Confirm;
    }

    private void Confirm()
    {
        Close();
        _confirmAction?.Invoke();
    }
}
