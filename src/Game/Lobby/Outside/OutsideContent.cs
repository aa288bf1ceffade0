using Game.Ui;
using Game.Ui.Pages;

namespace Game.Lobby.Outside;

/// <summary>The land outside the town, and the ways to what stands there.</summary>
public sealed class OutsideContent : ContentBase
{
    private LobbyScene _scene = null!;

    /// <summary>Whether the land asks anew what is left to play with. Off when the player only passes through.</summary>
    public bool IsCheckContentProgress { get; set; } = true;

    public override void OnInitialize()
    {
        base.OnInitialize();
        _scene = SceneController.LobbyScene!;
        _scene.LobbySceneView.OnInitializeBg(PageId.Outside, this);
    }

    public override void OnStartContent() => PageManager.OpenPage(PageId.Outside, page => ((OutsidePage)page).OnInitialize(this));

    public void OnEnablePage(bool value)
    {
        _scene.SetActivePageBg(PageId.Outside, value);
        if (!value) IsCheckContentProgress = true;
    }

    /// <summary>The way back.</summary>
    public void OnCampaign() => _scene.OnSelectCampaign(true);

    public void OnStartChallengeTower() => LobbyScene.Say(OpensSoon.ChallengeTower);

    public void OnStartLeagueSelect() => LobbyScene.Say(OpensSoon.League);

    /// <param name="adventLobbyId">The parade to show; 0 for the current one.</param>
    public void OnStartAdvent(int adventLobbyId) => LobbyScene.Say(OpensSoon.Advent);

    public void OnStartSkyIsland() => LobbyScene.Say(OpensSoon.SkyIsland);
}
