using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Popups;

/// <summary>A layer of popups with its dimmer, which stands right behind the popup on top.</summary>
public sealed class PopupView : Component
{
    [Bind] private GameObject _boardDimmed;
    [Bind] private Button _btnDimmed;

    private PopupManager? _manager;

    public void OnInitialize(PopupManager manager)
    {
        GameObject.SetActive(true);
        _manager = manager;
        _btnDimmed.SetClick(OnClick);
        SetDimmed(false);
    }

    public void SetDimmed(bool enable, Popup? targetPopup = null)
    {
        if (targetPopup != null && targetPopup.GameObject.Parent == _boardDimmed.Parent)
        {
            _boardDimmed.MoveToFront();
            targetPopup.GameObject.MoveToFront();
        }

        _boardDimmed.SetActive(enable);
    }

    private void OnClick()
    {
        if (_manager != null) _manager.OnCloseTopPopup();
    }
}
