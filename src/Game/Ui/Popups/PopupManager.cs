using Game.Services.Assets;
using Game.Shell;
using QvEngine;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Platform;

namespace Game.Ui.Popups;

/// <summary>
/// Opens popups and stacks them. Most have one instance that is used again; messages and rewards get a fresh one for each request,
/// because several may be open at once.
/// </summary>
public abstract partial class PopupManager : Component
{
    private const double FlashSeconds = 0.1;

    private readonly Dictionary<PopupId, Popup> _resourcese = [];
    private readonly Dictionary<PopupId, Task<Layout?>> _loading = [];
    private readonly List<Popup> _hasOpenedPopup = [];
    private readonly List<Popup> _instantiatedPopups = [];
    private readonly HashSet<Popup> _dimmedCloseablePopups = [];
    private long _lastClose = -1;

    /// <summary>The popups of the current scene.</summary>
    public static PopupManager Instance => GameService.Instance.PopupManager;

    public static string PathOf(PopupId id)
    {
        string name = UIUtils.ToSnakeCase(id.ToString());
        return $"{(IsBuiltIn(id) ? "BuiltIn/" : "")}UI/Popup/{name.Split('_')[0]}/popup_{name}";
    }

    /// <summary>Whether the popup must work before anything was downloaded.</summary>
    public static bool IsBuiltIn(PopupId id) => id is >= PopupId.CommonMessageSystemOnTop and <= PopupId.CommonMessageSystemError or PopupId.UserAccountSelect;

    /// <summary>Whether a popup was closed in this very frame, perhaps for one that the server's answer opens.</summary>
    public bool HasJustClosed => _lastClose == Time.Frame;

    /// <summary>Notes that a popup was closed, or another window that asked something, such as the store's.</summary>
    public void NoteClose() => _lastClose = Time.Frame;

    /// <summary>Opens the one instance of a popup; <paramref name="done"/> fills it before it opens.</summary>
    public void OpenPopup(PopupId id, Action<Popup>? done = null, bool isDimmedCloseable = true)
    {
        if (!CanOpen(id)) return;
        var popup = Find(id);
        if (popup == null) popup = _resourcese[id] = Make(id, ResourceManager.LoadResource<Layout>(PathOf(id), ResourceManager.Bundle.ui_popup));
        Show(popup, done, isDimmedCloseable);
    }

    /// <summary>The same, but its pictures are read first. When the popup cannot be loaded or filled, nothing opens and the log says so.</summary>
    public Task OpenPopupAsync(PopupId id, Action<Popup>? done = null, bool isDimmedCloseable = true) => TryOpenAsync(id, done, isDimmedCloseable);

    /// <summary>The same, and returns the popup, or null when nothing opened.</summary>
    public Task<Popup?> OpenPopupAsync(PopupId id, bool isDimmedCloseable) => TryOpenAsync(id, null, isDimmedCloseable);

    /// <summary>Makes a popup before somebody asks for it, so that it opens without a wait.</summary>
    public async Task Prepare(PopupId id)
    {
        if (!LayoutLibrary.Has(PathOf(id)) || Find(id) != null || await FindAsync(id) is not { } popup) return;
        if (popup != null && !popup.IsOpened) popup.GameObject.SetActive(false);
    }

    /// <summary>
    /// Opens a popup of its own, which is destroyed when it closes; <paramref name="done"/> fills it after it opened. While the game's
    /// message above everything is shown, nothing else opens.
    /// </summary>
    public void OpenMultiPopup(PopupId id, Action<Popup>? done = null, bool isDimmedCloseable = false)
    {
        if (_instantiatedPopups.Find(static popup => popup.GetId() == PopupId.CommonMessageSystemOnTop) is { } system && system != null)
        {
            system.GameObject.MoveToFront();
            return;
        }

        if (!CanOpen(id)) return;
        var popup = Make(id, ResourceManager.LoadResource<Layout>(PathOf(id), ResourceManager.Bundle.ui_popup));
        _instantiatedPopups.Add(popup);
        if (isDimmedCloseable) _dimmedCloseablePopups.Add(popup);
        popup.Open();
        try
        {
            done?.Invoke(popup);
        }
        catch when (popup != null)
        {
            popup.Close();
            throw;
        }
    }

    public Popup? GetTopPopup() => _hasOpenedPopup.Count > 0 ? _hasOpenedPopup[^1] : null;

    /// <summary>A tap beside the popup: closes the one on top if it allows that.</summary>
    public void OnCloseTopPopup()
    {
        var top = GetTopPopup();
        if (top != null && top.HasArrived && CanDimmedClose(top)) top.OnClick_Beside();
    }

    public bool CanDimmedClose(Popup popup) => _dimmedCloseablePopups.Contains(popup);

    public bool IsOpenPopup(PopupId id) => _hasOpenedPopup.Exists(popup => popup.GetId() == id);

    /// <summary>Closes all popups, the top one first.</summary>
    public void CloseAll()
    {
        foreach (var popup in _hasOpenedPopup.AsEnumerable().Reverse().ToArray())
            if (popup != null && popup.IsOpened) popup.Close();
    }

    /// <summary>The player goes elsewhere: all popups close, and whoever waited for the end of one goes on.</summary>
    public void LeaveAll()
    {
        InfoPopup[] left = [.. _hasOpenedPopup.OfType<InfoPopup>().Reverse()];
        CloseAll();
        foreach (var popup in left) popup.Tell();
    }

    internal void OnOpen(Popup popup)
    {
        // It would cover what opens, or lie below it and take the back key.
        GameService.Instance.TooltipManager.HideTooltip();
        popup.GameObject.MoveToFront();

        // One that is asked for again while it lies below others comes to the top, and so do the back key and a tap beside it.
        _hasOpenedPopup.Remove(popup);
        _hasOpenedPopup.Add(popup);
        SetDimmed(popup.NeedDimmed, popup);
        AddOnEscapeManager(popup);
    }

    internal void OnClose(Popup popup)
    {
        NoteClose();
        RemoveOnEscapeManger(popup);
        popup.GameObject.SetActive(false);
        popup.GameObject.MoveToBack();
        _hasOpenedPopup.Remove(popup);
        _dimmedCloseablePopups.Remove(popup);
        if (_instantiatedPopups.Remove(popup)) popup.GameObject.DestroyNow();
        SetDimmedOnClose();
    }

    /// <summary>False between two scenes.</summary>
    protected virtual bool HasLayer => true;

    /// <summary>The layer in which a popup stands.</summary>
    protected abstract PopupView GetView(PopupId id);

    protected abstract void AddOnEscapeManager(Popup popup);

    protected abstract void RemoveOnEscapeManger(Popup popup);

    protected virtual void SetDimmed(bool enable, Popup? targetPopup = null) =>
        GetView(targetPopup != null ? targetPopup.GetId() : PopupId.None).SetDimmed(enable, targetPopup);

    /// <summary>The dimmer follows the wish of the popup that is on top now.</summary>
    protected virtual void SetDimmedOnClose()
    {
        var top = GetTopPopup();
        SetDimmed(top != null && top.NeedDimmed, top);
    }

    /// <summary>Forgets everything; the objects go with their scene.</summary>
    protected void Forget()
    {
        _resourcese.Clear();
        _loading.Clear();
        _hasOpenedPopup.Clear();
        _instantiatedPopups.Clear();
        _dimmedCloseablePopups.Clear();
    }

    /// <summary>Destroys the instances that are closed.</summary>
    protected void DropClosed()
    {
        foreach (var (id, popup) in _resourcese.ToArray())
        {
            if (popup != null && popup.GameObject.ActiveSelf) continue;
            if (popup != null) popup.GameObject.Destroy();
            _resourcese.Remove(id);
        }
    }

    /// <summary>What nobody has drawn yet tells the player so.</summary>
    private bool CanOpen(PopupId id)
    {
        if (!HasLayer)
        {
            // Whoever asked has left the scene meanwhile.
            Log.Warning($"Popup {id} does not open between two scenes.");
            return false;
        }

        if (LayoutLibrary.Has(PathOf(id))) return true;
        GameService.Instance.ToastManager.ShowOpensSoon();
        return false;
    }

    private async Task<Popup?> TryOpenAsync(PopupId id, Action<Popup>? done, bool isDimmedCloseable)
    {
        if (!CanOpen(id)) return null;
        Popup? popup;

        // What would be touched in the meantime may be gone or changed when the popup is there. Nor shall it flash between two popups.
        using (TouchBlock.Begin("a popup that is read", sparesTouches: true))
        using (PictureHold.Begin(FlashSeconds)) popup = await FindAsync(id);
        if (popup == null) return null;
        try
        {
            Show(popup, done, isDimmedCloseable);
            return popup;
        }
        catch (Exception fault)
        {
            Log.Error($"Popup {id}", fault);
            return null;
        }
    }

    private Popup? Find(PopupId id) => _resourcese.GetValueOrDefault(id) is { } known && known != null ? known : null;

    private async Task<Popup?> FindAsync(PopupId id)
    {
        var known = Find(id);
        if (known != null) return known;
        try
        {
            // Two requests at once share one load.
            if (!_loading.TryGetValue(id, out var load)) _loading[id] = load = LoadAsync(id);
            var layout = await load;
            known = Find(id);
            if (known != null) return known;

            // Whoever asked has left the scene meanwhile, and its layers went with it.
            if (this == null || _loading.GetValueOrDefault(id) != load) return null;
            _loading.Remove(id);
            return HasLayer ? _resourcese[id] = Make(id, layout) : null;
        }
        catch (Exception fault)
        {
            _loading.Remove(id);
            Log.Error($"Popup {id}", fault);
            return null;
        }
    }

    private static async Task<Layout?> LoadAsync(PopupId id)
    {
        Layout? layout = null;
        await ResourceManager.LoadResourceAsync<Layout>(PathOf(id), ResourceManager.Bundle.ui_popup, loaded => layout = loaded);
        return layout;
    }

    private Popup Make(PopupId id, Layout? layout)
    {
        if (layout is null) throw new InvalidOperationException($"The layout {PathOf(id)} is missing, or has the fault that the log names.");
        var popup = layout.Create<Popup>(GetView(id).GameObject);
        popup.SetManager(this);
        popup.SetId(id);
        return popup;
    }

    private void Show(Popup popup, Action<Popup>? done, bool isDimmedCloseable)
    {
        if (isDimmedCloseable) _dimmedCloseablePopups.Add(popup);
        else _dimmedCloseablePopups.Remove(popup);
        popup.GameObject.SetActive(true);
        popup.SetManager(this);
        try
        {
            done?.Invoke(popup);
            popup.Open();
        }
        catch when (popup != null && !popup.IsOpened)
        {
            // Half filled it would stay on the screen, and nothing could close it.
            OnClose(popup);
            throw;
        }
    }
}
