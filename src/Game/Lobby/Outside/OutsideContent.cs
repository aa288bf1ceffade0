using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using QvMetaTable.Defines;

namespace Game.Lobby.Outside;

/// <summary>The land outside the town, and the ways to what stands there.</summary>
public sealed class OutsideContent : ContentBase
{
    private static LobbyScene Lobby => SceneController.LobbyScene!;

    /// <summary>Whether the land asks anew what is left to play with. Off when the player only passes through.</summary>
    public bool IsCheckContentProgress { get; set; } = true;

    public override void OnInitialize() => Lobby.LobbySceneView.OnInitializeBg(PageId.Outside, this);

    public override void OnStartContent() => PageManager.OpenPage(PageId.Outside, page => ((OutsidePage)page).OnInitialize(this));

    public void OnEnablePage(bool value)
    {
        Lobby.SetActivePageBg(PageId.Outside, value);
        if (!value) IsCheckContentProgress = true;
    }

    /// <summary>The way back.</summary>
    public void OnCampaign() => Lobby.OnSelectCampaign(true);

    /// <summary>To the place from which a battle was begun, and on from there.</summary>
    /// <param name="stageId">The stage that was fought; 0 opens the mode's own page.</param>
    public Task GoBackTo(GameMode mode, NextActionInLobby action, int stageId) => mode switch
    {
        GameMode.LeagueWar when IsBack(action) => OnStartLeagueLobbyAsync(),
        GameMode.Advent when IsBack(action) => OnStartAdventFieldAsync(),
        GameMode.TopHonorLeague or GameMode.TopHonorTournament when IsBack(action) => OnStartTopHonorAsync(),
        GameMode.Challenge_Tower when IsBack(action) || action is NextActionInLobby.SameStage => OnStartChallengeTowerAsync(),
        GameMode.Sky_Island when IsBack(action) || action is NextActionInLobby.SameStage => OnStartSkyIslandAsync(),
        _ => Task.CompletedTask,
    };

    public Task OnStartChallengeTowerAsync() => LobbyScene.Say(OpensSoon.ChallengeTower);

    /// <summary>To the choice between the league and the battles for honour.</summary>
    public Task OnStartLeagueSelectAsync() => LobbyScene.Say(OpensSoon.League);

    public Task OnStartLeagueLobbyAsync() => LobbyScene.Say(OpensSoon.League);

    public Task OnStartTopHonorAsync() => LobbyScene.Say(OpensSoon.League);

    /// <param name="adventLobbyId">The parade to show; 0, or one that nobody knows, for the current one.</param>
    public Task OnStartAdventAsync(int adventLobbyId) => LobbyScene.Say(OpensSoon.Advent);

    public Task OnStartAdventFieldAsync() => LobbyScene.Say(OpensSoon.Advent);

    public Task OnStartAdventShop() => LobbyScene.Say(OpensSoon.Advent);

    public Task OnStartSkyIslandAsync() => LobbyScene.Say(OpensSoon.SkyIsland);

    private static bool IsBack(NextActionInLobby action) => action is NextActionInLobby.ToContent or NextActionInLobby.NextStage;
}
