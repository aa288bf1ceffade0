/*
 * Gives views short ways to the game's services and keeps the content they show. Each service is
 * looked up through GameService.Instance at every use, so none is cached here and GameService must
 * exist first.
 */
using Game.Data;
using Game.Features.Chat;
using Game.MetaTable;
using Game.Services.Assets;
using Game.Services.Films;
using Game.Shell;
using Game.Ui.Toasts;
using Game.Ui.Tooltips;
using QvEngine;

namespace Game.Ui;

/// <summary>Shows a content's data and passes on the player's taps. Late answers find <see cref="IsGone"/> set and are dropped.</summary>
public abstract class ContentViewBase : Component, IContentView
{
    protected static DataManager DataManager => GameService.Instance.DataManager;

    protected static MetaTableManager MetaTableManager => GameService.Instance.MetaTableManager;

    protected static AtlasService AtlasService => GameService.Instance.AtlasService;

    protected static TextureService TextureService => GameService.Instance.TextureService;

    protected static SpriteService SpriteService => GameService.Instance.SpriteService;

    protected static ToastManager ToastManager => GameService.Instance.ToastManager;

    protected static VideoManager VideoManager => GameService.Instance.VideoManager;

    protected static TooltipManager TooltipManager => GameService.Instance.TooltipManager;

    protected static EscapeManager EscapeManager => GameService.Instance.EscapeManager;

    protected static ChatManager ChatManager => GameService.Instance.ChatManager;

    protected IContent? Content { get; private set; }

    /// <summary>
    /// Unlike the one in ContentBase, this does not look at the active scene. Check it after each
    /// await.
    /// </summary>
    protected bool IsGone => this == null;

    /// <summary>
    /// Content is null until this runs, so an override has to call it too.
    /// </summary>
    public virtual void OnInitialize(IContent content) => Content = content;
}
