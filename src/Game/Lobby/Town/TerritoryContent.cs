using Game.Features.Expeditions;
using Game.Features.Heroes;
using Game.Features.Library;
using Game.Features.Tavern;
using Game.Ui;
using Game.Ui.Pages;
using QvMetaTable.Defines;

namespace Game.Lobby.Town;

/// <summary>The town, and the ways into its houses.</summary>
public sealed class TerritoryContent : ContentBase
{
    private static LobbyScene Lobby => SceneController.LobbyScene!;

    public override void OnInitialize() => Lobby.LobbySceneView.OnInitializeBg(PageId.Territory, this);

    public override void OnStartContent()
    {
        RequestRankingReward();
        PageManager.OpenPage(PageId.Territory, page => ((TerritoryPage)page).OnInitialize(this));
    }

    /// <summary>Whoever was first somewhere earns a reward for all, which the ranking board marks.</summary>
    public void RequestRankingReward() => NetworkHandler.InBackground(static () => DataManager.Ranking.RequestRewardInfo(RankingCategory.Undefined, null));

    public void OnEnablePage(bool value) => Lobby.SetActivePageBg(PageId.Territory, value);

    /// <summary>The way back.</summary>
    public void OnCampaign() => Lobby.OnSelectCampaign(true);

    /// <summary>To the place from which a battle of the guild was begun.</summary>
    public Task GoBackTo(GameMode mode) => mode switch
    {
        GameMode.GuildRaid => OnStartGuildRaid(),
        GameMode.GuildWar => OnStartGuildWarBattleField(),
        _ => OnStartGuildDuelField(),
    };

    /// <summary>Into the guild, or to those that one could join.</summary>
    public void OnReqGetGuildAndUser() => LobbyScene.Say(OpensSoon.Guild);

    public Task OnStartGuildRaid() => LobbyScene.Say(OpensSoon.Guild);

    public Task OnStartGuildWar() => LobbyScene.Say(OpensSoon.Guild);

    public Task OnStartGuildWarBattleField() => LobbyScene.Say(OpensSoon.Guild);

    public Task OnStartGuildDuelField() => LobbyScene.Say(OpensSoon.Guild);

    public Task OnSelectExpedition() => OfScene<ExpeditionContent>().OnStartContentAsync();

    public void OnSelectTavern() => _ = Lobby.Enter(OfScene<TavernContent>().OnStartContentAsync);

    public Task OnSelectLegendGacha() => Lobby.Enter(OfScene<TavernLegendGachaContent>().OnStartContentAsync);

    public void OnSelectShop(ShopType shopType) => LobbyScene.Say(OpensSoon.Shop);

    public void OnSelectRankingBoard() => LobbyScene.Say(OpensSoon.Ranking);

    public void OnSelectLibrary() => _ = Lobby.Enter(OfScene<LibraryContent>().OnStartContentAsync);

    public void OnSelectInitializationHero() => _ = Lobby.Enter(static () =>
    {
        var resets = OfScene<InitializationHeroContent>();
        resets.OnReqUnAvailableHeroResetList();
        return resets.OnStartContentAsync();
    });
}
