using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using QvMetaTable.Defines;

namespace Game.Lobby.Town;

/// <summary>The town, and the ways into its houses.</summary>
public sealed class TerritoryContent : ContentBase
{
    private LobbyScene _scene = null!;

    public override void OnInitialize()
    {
        base.OnInitialize();
        _scene = SceneController.LobbyScene!;
        _scene.LobbySceneView.OnInitializeBg(PageId.Territory, this);
    }

    public override void OnStartContent()
    {
        NetworkHandler.InBackground(static () => DataManager.Ranking.RequestRewardInfo(RankingCategory.Undefined, null));
        PageManager.OpenPage(PageId.Territory, page => ((TerritoryPage)page).OnInitialize(this));
    }

    public void OnEnablePage(bool value) => _scene.SetActivePageBg(PageId.Territory, value);

    /// <summary>The way back.</summary>
    public void OnCampaign() => _scene.OnSelectCampaign(true);

    public void OnSelectExpedition() => LobbyScene.Say(OpensSoon.Expedition);

    /// <summary>Into the guild, or to those that one could join.</summary>
    public void OnReqGetGuildAndUser() => LobbyScene.Say(OpensSoon.Guild);

    public void OnSelectTavern() => LobbyScene.Say(OpensSoon.Tavern);

    public void OnSelectShop(ShopType shopType) => LobbyScene.Say(OpensSoon.Shop);

    public void OnSelectRankingBoard() => LobbyScene.Say(OpensSoon.Ranking);

    public void OnSelectLibrary() => LobbyScene.Say(OpensSoon.Library);

    public void OnSelectInitializationHero() => LobbyScene.Say(OpensSoon.InitializationHero);
}
