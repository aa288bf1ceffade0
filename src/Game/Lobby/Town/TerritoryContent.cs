using Game.Features.Expeditions;
using Game.Features.Heroes;
using Game.Features.Library;
using Game.Features.Shops;
using Game.Features.Rankings;
using Game.Features.Tavern;
using Game.Ui.Pages;
using QvMetaTable.Defines;

namespace Game.Lobby.Town;

/// <summary>The town, and the ways into its houses.</summary>
public sealed partial class TerritoryContent : PlaceContent
{
    protected override PageId Place => PageId.Territory;

    public override void OnStartContent()
    {
        RequestRankingReward();
        PageManager.OpenPage(PageId.Territory, page => ((TerritoryPage)page).OnInitialize(this));
    }

    /// <summary>Whoever was first somewhere earns a reward for all, which the ranking board marks.</summary>
    public void RequestRankingReward() => NetworkHandler.InBackground(static () => DataManager.Ranking.RequestRewardInfo(RankingCategory.Undefined, null));

    public Task OnSelectExpedition() => OfScene<ExpeditionContent>().OnStartContentAsync();

    public Task<bool> OnSelectTavern() => Lobby.Enter(OfScene<TavernContent>().OnStartContentAsync);

    public Task OnSelectLegendGacha() => OfScene<TavernLegendGachaContent>().OnStartContentAsync();

    public Task<bool> OnSelectShop(ShopType shopType) => Lobby.Enter(() => OfScene<ShopContent>().OpenAsync((QvApiModels.Store.ShopType)shopType));

    public void OnSelectRankingBoard() => _ = Lobby.Enter(OfScene<RankingContent>().OnStartContentAsync);

    public void OnSelectLibrary() => _ = Lobby.Enter(OfScene<LibraryContent>().OnStartContentAsync);

    public void OnSelectInitializationHero() => _ = Lobby.Enter(static () =>
    {
        var resets = OfScene<InitializationHeroContent>();
        resets.OnReqUnAvailableHeroResetList();
        return resets.OnStartContentAsync();
    });
}
