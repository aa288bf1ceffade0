using Game.Ui;
using Game.Ui.Pages;

namespace Game.Lobby;

/// <summary>A place of the lobby in which one looks around: the town, or the land outside.</summary>
public abstract class PlaceContent : ContentBase
{
    protected static LobbyScene Lobby => SceneController.LobbyScene!;

    /// <summary>The page with the menus around it.</summary>
    protected abstract PageId Place { get; }

    public override void OnInitialize() => Lobby.LobbySceneView.OnInitializeBg(Place, this);

    /// <summary>The page also closes with its scene, when the game starts anew.</summary>
    public virtual void OnEnablePage(bool value) => LobbyScene.Run(lobby => lobby.SetActivePageBg(Place, value));

    /// <summary>The way back.</summary>
    public void OnCampaign() => Lobby.OnSelectCampaign(true);
}
