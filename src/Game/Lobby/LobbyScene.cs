using Game.Battle.Repeat;
using Game.Features.Bag;
using Game.Features.Campaign;
using Game.Features.Heroes;
using Game.Features.Notices;
using Game.Features.Postbox;
using Game.Lobby.Outside;
using Game.Lobby.Town;
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Platform;
using QvEngine.Routines;

namespace Game.Lobby;

/// <summary>
/// The lobby: knows the controller of every feature that is entered from here, and has one way into each. Whoever wants to lead the player
/// somewhere asks <c>SceneController.LobbyScene</c>, which is null in a battle.
/// </summary>
public sealed partial class LobbyScene : SceneBase
{
    [Bind] private LobbySceneView _sceneView;

    private bool _isLeft;

    /// <summary>Whether the player is on the way to a place, which may still be read.</summary>
    public bool IsEntering { get; private set; }

    public CampaignContent Campaign => ContentBase.OfScene<CampaignContent>();

    public TerritoryContent Territory => ContentBase.OfScene<TerritoryContent>();

    public OutsideContent Outside => ContentBase.OfScene<OutsideContent>();

    public HeroesContent Heroes => ContentBase.OfScene<HeroesContent>();

    public InventoryContent Inventory => ContentBase.OfScene<InventoryContent>();

    public InboxContent Inbox => ContentBase.OfScene<InboxContent>();

    public NoticeContent Notice => ContentBase.OfScene<NoticeContent>();

    public LobbySceneView LobbySceneView => _sceneView;

    public override SceneId GetId() => SceneId.Lobby;

    /// <summary>Reads what is seen first, and begins with the pictures of what may be opened next, while the player waits anyway.</summary>
    public static async Task ReadAheadAsync()
    {
        AtlasService.ReadAhead();
        _ = SoundManager.ReadAhead();
        await CampaignContent.ReadAheadAsync();
    }

    public override void OnInitialize()
    {
        SceneView = _sceneView;
        _sceneView.OnInitialize(this);
    }

    public override void OnEndScene() => _isLeft = true;

    public override async Task OnStartSceneAsync(int[] param)
    {
        // In a frame of its own: to make the scene took one.
        await Wait.Frames(1);
        GetDataFromServerForLocalPush();
        _sceneView.StartGuildMemberLoginCheck();
        await Wait.Frames(1);
        await GoOn(param);
        await Wait.EndOfFrame;
        _ = LookForUpdate();
        _ = NextScreens.GetReady(() => IsSceneGone);
    }

    public void SetActivePageBg(PageId pageId, bool isActive) => _sceneView.SetActiveBackground(pageId, isActive);

    public PageTransitionView? GetPageTransitionView() => _sceneView.GetPageTransitionView();

    /// <summary>What a menu likes to know each time it is seen. Between the battles of a series nobody looks at it.</summary>
    internal static void AskForNews(Action ask)
    {
        if (!GameService.Instance.RepeatBattleService.IsRepeatRunning) NetworkHandler.InBackground(ask);
    }

    /// <summary>Keeps the back key of the page that is shown from leaving while something is under way.</summary>
    public static void SetWaitEscape(bool isValue)
    {
        if (PageManager.CurrentPage is { } page && page != null) page.IsWaitEscape = isValue;
    }

    /// <summary>Nobody waits for it: a content host that is silent must not keep the player out of town.</summary>
    private static async Task LookForUpdate()
    {
        if (await GameService.Instance.CheckUpdate()) GameService.Instance.RepeatBattleService.Stop(RepeatStop.PlayerNeeded);
    }

    /// <summary>
    /// Goes a way into a feature. Until its end the page that it leaves refuses the back key, and no second way begins: a double tap opens
    /// one page. Returns whether the player got there.
    /// </summary>
    public async Task<bool> Enter(Func<Task> way)
    {
        if (IsEntering) return false;

        // The notice board closes for where its banners lead, and the town would flash in between.
        using var picture = PopupManager.HasJustClosed ? PictureHold.Begin() : null;
        var page = PageManager.CurrentPage;
        IsEntering = true;
        if (page != null) page.IsWaitEscape = true;
        var failure = new TaskCompletionSource();
        void GiveUp(Exception fault) => failure.TrySetResult();
        NetworkHandler.OnNetworkExceptionAction += GiveUp;
        try
        {
            // A request that failed may never end the way, and the player has been told of it.
            var going = way();
            await await Task.WhenAny(going, failure.Task);
            return going.IsCompleted;
        }
        catch (Exception fault)
        {
            // A new start of the game takes away what the way still asks for.
            if (!_isLeft) Log.Error("The way from the lobby", fault);
            return false;
        }
        finally
        {
            NetworkHandler.OnNetworkExceptionAction -= GiveUp;
            IsEntering = false;
            if (page != null) page.IsWaitEscape = false;
        }
    }
}
