using Game.Data;
using Game.Features.Chat;
using Game.MetaTable;
using Game.Requests;
using Game.Services.Films;
using Game.Shell;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Toasts;
using Game.Ui.Tooltips;
using QvEngine;
using QvEngine.Routines;

namespace Game.Ui;

/// <summary>
/// Controls a screen: holds its state, asks the server, and tells its views what to show. Answers that come after the screen is gone find
/// <see cref="IsGone"/> set and are dropped.
/// </summary>
public abstract class ContentBase : Component, IContent
{
    protected static SceneController SceneController => GameService.Instance.SceneController;

    protected static NetworkHandler NetworkHandler => GameService.Instance.NetworkHandler;

    protected static ScenePopupManager PopupManager => GameService.Instance.PopupManager;

    protected static PageManager PageManager => GameService.Instance.PageManager;

    protected static DataManager DataManager => GameService.Instance.DataManager;

    protected static MetaTableManager MetaTableManager => GameService.Instance.MetaTableManager;

    protected static ToastManager ToastManager => GameService.Instance.ToastManager;

    protected static VideoManager VideoManager => GameService.Instance.VideoManager;

    protected static ChatManager ChatManager => GameService.Instance.ChatManager;

    protected static TooltipManager TooltipManager => GameService.Instance.TooltipManager;

    /// <summary>Also while the next scene is there already: what comes now belongs to nobody on the screen.</summary>
    protected bool IsGone => this == null || !(ReferenceEquals(GameObject.Scene, Scenes.Active) || ReferenceEquals(GameObject.Scene, Scenes.Persistent));

    /// <summary>The one content of its kind in this scene, which several screens share. It is made when it is first asked for.</summary>
    public static T OfScene<T>() where T : ContentBase, new()
    {
        var scene = (Component)SceneController.GetCurScene()!;
        if (scene.Get<T>() is { } known) return known;
        var made = scene.GameObject.Add<T>();
        made.OnInitialize();
        return made;
    }

    public virtual void OnInitialize() { }

    public virtual void OnStartContent() { }

    /// <summary>Each time the player leaves.</summary>
    public virtual void OnEndContent() { }

    /// <summary>Completes one frame after the start.</summary>
    public virtual async Task OnStartContentAsync()
    {
        OnStartContent();
        await Wait.Frames(1);
    }
}
