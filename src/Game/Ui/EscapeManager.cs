using QvEngine;
using QvEngine.Input;

namespace Game.Ui;

/// <summary>Gives the back key to what lies on top: the game's own popups first, then the scene's pages, popups and stories.</summary>
public sealed class EscapeManager : Component
{
    private readonly List<BackViewBase> _backView = [];
    private readonly List<BackViewBase> _backGameView = [];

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
        if (!InputState.BackPressed) return;
        var top = GetLastBackGameView();
        if (top == null) top = GetLastBackView();
        if (top != null) top.OnClick_Escape();
    }

    private static void Put(List<BackViewBase> views, BackViewBase view)
    {
        views.Remove(view);
        views.Add(view);
    }

    private static BackViewBase? Top(List<BackViewBase> views)
    {
        // One that was destroyed without being closed must not swallow the key.
        while (views.Count > 0 && views[^1] == null) views.RemoveAt(views.Count - 1);
        return views.Count > 0 ? views[^1] : null;
    }
}
