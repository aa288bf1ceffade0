using Game.Data;
using Game.Features.Fates;
using Game.Features.Heroes;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Input;
using Tests.Shared.Play;

namespace Play.Tests.Data;

/// <summary>Fates with a real server behind them.</summary>
[Collection(nameof(SignedInGame))]
public sealed class FateTest : IDisposable
{
    private const int Sisters = 2, First = 1018, Second = 1009;

    private readonly SignedInGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Heroes_who_found_each_other_bring_a_present_once()
    {
        _game.Arrange(static player => player.Grant(QvApiModels.Inventory.Private.TransactionReason.Test, LocalServer.Inventory.Goods.Hero(First, 1), LocalServer.Inventory.Goods.Hero(Second, 1)));
        _game.Arrive();
        var popups = _game.OpenStage();
        var fates = ContentBase.OfScene<FateContent>();
        _ = fates.OnStartContentAsync();
        _game.Until(static () => GameService.Instance.PageManager.CurrentPage is FatePage { IsOpened: true });
        Assert.True(fates.ItemDatas.Find(static fate => fate.MetaData.Id == Sisters) is { ProgressCount: 1, IsRedDot: true });

        fates.OnDetailPage(Sisters);
        var detail = ContentBase.OfScene<FateDetailContent>();
        Assert.True(detail.ItemDatas[0] is { IsComplete: true, IsRewarded: false, IsApply: true });
        Assert.True(detail.ItemDatas[1] is { IsComplete: false, IsRewarded: false });
        long dia = SignedInGame.Data.Inventory.Dia;
        var step = detail.ItemDatas[0];
        _ = detail.OnReqRewarded(step);
        _ = detail.OnReqRewarded(step);
        _ = detail.OnReqRewarded(detail.ItemDatas[1]);
        _game.Until(() => popups.IsOpenPopup(PopupId.CommonReward));
        Assert.True(SignedInGame.Data.Inventory.Dia > dia && detail.ItemDatas[0].IsRewarded);

        popups.CloseAll();
        GameService.Instance.PageManager.CurrentPage!.Close();
        Assert.True(fates.ItemDatas.Find(static fate => fate.MetaData.Id == Sisters) is { IsRedDot: false });
    }

    [Fact]
    public void A_hero_who_grows_brings_all_their_fates_on_and_everybody_is_stronger()
    {
        const int Shared = 1016, Partner = 1031, One = 1, Other = 18;
        var tables = GameService.Instance.MetaTableManager;
        foreach (int unit in (int[])[Shared, Partner]) _game.Give(tables.UnitRepository.GetOrThrow(unit).SoulStoneId, 1000);
        foreach (int money in (int[])[InventoryDataManager.GoldId, 9100003]) _game.GiveCurrency(money, 10_000_000);
        _game.Arrange(static player => player.Grant(QvApiModels.Inventory.Private.TransactionReason.Test, LocalServer.Inventory.Goods.Hero(Shared, 1), LocalServer.Inventory.Goods.Hero(Partner, 1)));
        _game.Arrive();
        _game.OpenStage();
        var (pages, heroes, hero) = (GameService.Instance.PageManager, ContentBase.OfScene<HeroesContent>(), ContentBase.OfScene<HeroDetailContent>());

        // Through the fate that they do not fulfil yet.
        var fates = ContentBase.OfScene<FateContent>();
        _ = fates.OnStartContentAsync();
        _game.Until(() => pages.CurrentPage is FatePage { IsOpened: true });
        int before = Steps();
        fates.OnDetailPage(One);
        var detail = ContentBase.OfScene<FateDetailContent>();
        detail.OnSelectHero(detail.SlotDatas.Find(static slot => slot.MetaData!.Id == Shared)!);
        _game.Until(() => pages.CurrentPage is HeroDetailPage { IsOpened: true });
        Promote(Shared);
        pages.CurrentPage!.Close();
        _game.Until(() => SignedInGame.Data.Hero.GetFateInfoData(Other)!.FateLvCount > before);
        pages.CurrentPage.Close();
        Assert.True(Steps() > before);

        // Through the list, from which one pages on.
        _ = heroes.OnStartContentAsync();
        _game.Until(() => pages.CurrentPage is HeroesPage { IsOpened: true });
        _ = heroes.ShowHeroDetail(heroes.HeroDatas.FindIndex(static row => row.ListItemData.UnitData!.Id == Partner));
        _game.Until(() => pages.CurrentPage is HeroDetailPage { IsOpened: true });

        // Here the player is faster than the answer that tells of the fates.
        var (client, late) = (GameService.Instance.NetworkHandler.Client!.Impl, new TaskCompletionSource());
        string host = client.Host;
        using var line = new FaultyLine(host) { Hold = path => path == "/hero/fate/get-bufflist" ? late.Task : Task.CompletedTask };
        client.Host = line.Address;
        Promote(Partner);
        _game.Until(static () => ScreenSearch.Find("PromotedOk", out _) != null);
        int[] powers = Powers();
        client.Host = host;
        late.SetResult();
        _game.Until(() => !powers.SequenceEqual(Powers()));
        _game.Until(() => Player.Texts().Contains(UIUtils.ToMonetary(hero.Row.Power)));
        Assert.Equal(Powers(), heroes.HeroDatas.Where(static row => row.ListItemData.IsAcquiredHero).Select(static row => row.ListItemData.Power));

        int Steps() => fates.ItemDatas.Find(static fate => fate.MetaData.Id == Other)!.ProgressCount;

        int[] Powers() => [.. heroes.HeroDatas.Where(static row => row.ListItemData.IsAcquiredHero).Select(static row => SignedInGame.Data.Hero.GetUnitPower(row.ListItemData.UnitData!.Id))];

        void Promote(int unit)
        {
            var grown = SignedInGame.Data.Hero.GetHeroInventoryUnitMetaId(unit)!;
            for (int next = 1; next <= 2; next++)
            {
                hero.OnReqHeroUpgrade();
                _game.Until(() => grown.PromoteCount == next && GameService.Instance.PopupManager.IsOpenPopup(PopupId.CommonUnitInfo));
                Assert.Equal(SignedInGame.Data.Hero.GetUnitPower(unit), hero.Row.Power);
                GameService.Instance.PopupManager.CloseAll();
            }
        }
    }
}
