using Game.Shell;
using Game.Ui.Pages;
using QvEngine;
using QvEngine.Input;
using QvEngine.Widgets;

namespace Game.Ui;

/// <summary>
/// Gives the back key to what lies on top: the game's own popups first, then the scene's pages, popups and stories. The Enter key presses what
/// the player came for there.
/// </summary>
public sealed class EscapeManager : Component
{
    private readonly List<BackViewBase> _backView = [];
    private readonly List<BackViewBase> _backGameView = [];
    private readonly List<Button> _buttons = [];
    private readonly List<DropDown> _dropDowns = [];

    public int Count => _backView.Count;

    public bool IsEmptyBackView => GetLastBackView() == null;

    public bool IsEmptyBackGameView => GetLastBackGameView() == null;

    public void AddBackView(BackViewBase view) => Put(_backView, view);

    public void RemoveBackView(BackViewBase view) => _backView.Remove(view);

    public void ClearBackView() => _backView.Clear();

    public BackViewBase? GetLastBackView() => Top(_backView);

    public void AddBackGameView(BackViewBase view) => Put(_backGameView, view);

    public void RemoveBackGameView(BackViewBase view) => _backGameView.Remove(view);

    public void ClearBackGameView() => _backGameView.Clear();

    public BackViewBase? GetLastBackGameView() => Top(_backGameView);

    protected override void OnFrame()
    {
        // With Alt it is the habit for a full screen, which the window's system answers or nobody.
        bool isEnter = InputState.WentDown(Key.Enter) && !InputState.IsDown(Key.Alt) && !InputState.WentDown(Key.Alt);
        if (!InputState.BackPressed && !isEnter) return;

        // Below the veil nobody sees what a key would do: it only wakes the screen.
        if (!GameService.Instance.EchoScreenManager.IsHide)
        {
            GameService.Instance.EchoScreenManager.DisableOnDemand();
            return;
        }

        // Keys wait for the server's answer as taps do.
        if (TouchBlock.Reasons.Any()) return;
        var top = GetLastBackGameView();
        if (top == null && !GameService.Instance.SceneController.IsCovered) top = GetLastBackView();
        if (top == null) return;
        if (isEnter) PressLoudKey(top.GameObject);
        else if (!CloseChoices(top.GameObject)) top.OnClick_Escape();
    }

    /// <summary>An open list of choices lies on top of its view.</summary>
    private bool CloseChoices(GameObject view)
    {
        _dropDowns.Clear();
        view.GetAllInChildren(_dropDowns);
        var open = _dropDowns.Find(static one => one.IsOpen);
        if (open == null) return false;
        open.Close();
        return true;
    }

    private void PressLoudKey(GameObject view)
    {
        _buttons.Clear();
        view.GetAllInChildren(_buttons);
        for (int i = _buttons.Count - 1; i >= 0; i--)
            if (_buttons[i].AnswersEnter && _buttons[i].TryTap()) return;
    }

    private static void Put(List<BackViewBase> views, BackViewBase view)
    {
        views.Remove(view);

        // A page that took its time may open below a popup or a story, which keeps the key.
        if (view is Page) views.Insert(views.FindLastIndex(static below => below is Page) + 1, view);
        else views.Add(view);
    }

    private static BackViewBase? Top(List<BackViewBase> views)
    {
        // One that was destroyed without being closed must not swallow the key.
        while (views.Count > 0 && views[^1] == null) views.RemoveAt(views.Count - 1);
        return views.Count > 0 ? views[^1] : null;
    }
}
