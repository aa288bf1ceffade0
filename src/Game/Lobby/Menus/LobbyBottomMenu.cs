using Game.Features.FleaMarkets;
using Game.Services.Sounds;
using Game.Shell;
using Game.Ui;
using QvApiModels.ContentsUnlock;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Lobby.Menus;

/// <summary>The five places of the lobby. The tab that is on is always that of the page in which the menu stands.</summary>
public sealed class LobbyBottomMenu : ContentViewBase
{
    [Bind] private ToggleGroup _tabs;

    private static LobbyScene? Lobby => GameService.Instance.SceneController.LobbyScene;

    /// <summary>Where the page is that has this menu.</summary>
    public LobbyBottomContentType Place { get; set; }

    protected override void OnStarted()
    {
        _tabs.Changed += OnTab;
        _tabs.Repeated += () =>
        {
            if (Place == LobbyBottomContentType.Campaign && Lobby != null) ContentBase.OfScene<FleaMarketContent>().CloseLane();
        };
    }

    protected override void OnShown()
    {
        _tabs.SelectQuietly((int)Place);
        // Outside the lobby, in a showing, there is no server to ask.
        if (Lobby != null) LobbyScene.AskForNews(DataManager.Expedition.OnReqLobbyAsync);
    }

    private void OnTab(int index)
    {
        if (index == (int)Place) return;
        // Another place has a menu of its own, and one that is still shut leaves the player here.
        _tabs.SelectQuietly((int)Place);
        SoundManager.PlayUISound(SoundManager.Btn.BottomMenu);
        if (Lobby is not { IsEntering: false } lobby || lobby == null) return;
        var unlocks = DataManager.ContentUnlock;
        switch ((LobbyBottomContentType)index)
        {
            case LobbyBottomContentType.Territory:
                unlocks.OpenContent(ContentsType.Territory, () => lobby.OnSelectTerritory(true, null));
                break;
            case LobbyBottomContentType.Outside:
                unlocks.OpenContent(ContentsType.Outside, () => lobby.OnSelectOutside(true));
                break;
            case LobbyBottomContentType.Campaign:
                lobby.OnSelectCampaign(true);
                ContentBase.OfScene<FleaMarketContent>().CloseLane();
                break;
            case LobbyBottomContentType.Heroes:
                unlocks.OpenContent(ContentsType.Hero, lobby.OnSelectHeroes);
                break;
            case LobbyBottomContentType.Community:
                unlocks.OpenContent(ContentsType.Chat, lobby.OnSelectCommunity);
                break;
        }
    }
}
