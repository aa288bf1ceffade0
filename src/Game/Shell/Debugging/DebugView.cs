using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Shell.Debugging;

/// <summary>The console over a scene. It makes its rows when it is opened for the first time, so that scenes which never open it pay nothing.</summary>
public sealed class DebugView : Component
{
    [Bind] private GameObject _window;
    [Bind] private Toggle _cheatDmgMaxToggle;
    [Bind] private Toggle _cheatDmgMinToggle;
    [Bind] private Toggle _cheatDodgeToggle;
    [Bind] private ToggleGroup _toggles;
    [Bind] private ScrollView _scroll;
    [Bind] private Text _stackTrackLabel;
    [Bind] private UILogMsg _logMsgSlot;

    private DebugManager? _manager;
    private DebugMsgPool? _msgPool;

    public bool IsOpen => _window.ActiveSelf;

    public bool IsOnCheatDmgMaxToggle => _cheatDmgMaxToggle.IsOn;

    public bool IsOnCheatDmgMinToggle => _cheatDmgMinToggle.IsOn;

    public bool IsOnCheatDodgeToggle => _cheatDodgeToggle.IsOn;

    public void OnInitialize(DebugManager manager)
    {
        _manager = manager;
        SetActive(false);
    }

    public void SetActive(bool active)
    {
        _window.SetActive(active);
        if (active) ShowTab(_toggles.Selected);
    }

    public void AddLog(DebugData data)
    {
        AddMsg(data);
        ScrollToEnd();
    }

    public void ChangeTab(QVDebugType type) => _toggles.Selected = (int)type;

    /// <summary>Empties the list. The messages are there again with the next tab.</summary>
    public void Clear() => _msgPool?.Reset();

    [Bind]
    private void ShowTab(int tab)
    {
        if (_manager == null) return;
        _msgPool ??= new DebugMsgPool(DebugManager.MaxLogCnt, _logMsgSlot);
        _msgPool.Reset();
        _stackTrackLabel.Value = "";
        foreach (var data in _manager.ReadForView((QVDebugType)tab).TakeLast(DebugManager.MaxLogCnt)) AddMsg(data);
        ScrollToEnd();
    }

    private void AddMsg(DebugData data) => _msgPool!.Get().SetData(data, OnClickMsg);

    private void ScrollToEnd()
    {
        LayoutPass.Run(_scroll.GameObject);
        _scroll.VerticalPosition = 0;
    }

    private void OnClickMsg(UILogMsg row, string stackTraceText)
    {
        _msgPool!.SetBGColorAll(false);
        row.SetBGColor(true);
        _stackTrackLabel.Value = stackTraceText;
    }

    [Bind]
    private void OnClickClose() => SetActive(false);

    [Bind]
    private void OnClickExtract() => _manager!.ExtractLog();
}
