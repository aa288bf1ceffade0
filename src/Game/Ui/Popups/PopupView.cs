using Game.Services;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Popups;

/// <summary>A layer of popups with its dimmer, which stands right behind the popup on top.</summary>
public sealed class PopupView : Component
{
    private const float DarkSeconds = 0.12f;

    [Bind] private GameObject _boardDimmed;
    [Bind] private Button _btnDimmed;

    private PopupManager? _manager;
    private double _clearSince = double.NegativeInfinity;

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

        if (enable && !_boardDimmed.ActiveSelf) FallDark();
        else if (!enable && _boardDimmed.ActiveSelf) _clearSince = Time.UnscaledNow;
        _boardDimmed.SetActive(enable);
    }

    /// <summary>Not in one blow, unless it has just been dark for the popup before.</summary>
    private void FallDark()
    {
        var dimmer = _boardDimmed.Get<Graphic>()!;
        bool isNew = Time.UnscaledNow - _clearSince > DarkSeconds;
        Util.SetAlpha(dimmer, isNew ? 0 : 1);
        if (isNew) _ = dimmer.FadeTo(1, DarkSeconds).SetRealTime();
    }

    private void OnClick()
    {
        if (_manager != null) _manager.OnCloseTopPopup();
    }
}
