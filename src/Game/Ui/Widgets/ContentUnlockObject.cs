using Game.Services;
using QvApiModels.ContentsUnlock;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Widgets;

/// <summary>Hangs a lock over a door while its feature is closed. The door itself still answers, and says what opens it.</summary>
public sealed class ContentUnlockObject : ContentViewBase
{
    [Bind] private GameObject _goLock;

    /// <summary>What fades behind the lock.</summary>
    [Bind] private Graphic? _dimmed;

    /// <summary>What calls for a visit, which cannot be paid yet.</summary>
    [Bind] private GameObject? _goOpen;

    public ContentsType ContentsType { get; set; }

    public void UpdateView()
    {
        bool isLocked = !DataManager.ContentUnlock.IsOpen(ContentsType);
        _goLock.SetActive(isLocked);
        if (_goOpen != null) _goOpen.SetActive(!isLocked);
        Util.SetAlpha(_dimmed, isLocked ? 0.6f : 1);
    }

    protected override void OnShown()
    {
        DataManager.ContentUnlock.UpdateContentUnlock += UpdateView;
        UpdateView();
    }

    protected override void OnHidden() => DataManager.ContentUnlock.UpdateContentUnlock -= UpdateView;
}
