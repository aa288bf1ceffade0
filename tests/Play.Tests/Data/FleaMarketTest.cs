using Game.Data;
using Game.Features.Campaign;
using Game.Features.FleaMarkets;
using Game.Features.FleaMarkets.Lane;
using Game.Services;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvEngine;
using AutoCollection = QvApiModels.FleaMarket.AutoCollection;
using RewardItem = QvApiModels.Common.RewardItem;
using TransactionItemType = QvApiModels.Common.TransactionItemType;
using GetStallResponse = QvApiModels.FleaMarket.GetStallResponse;

namespace Play.Tests.Data;

/// <summary>The flea market with a real server behind it, played by its keys from the first stall on.</summary>
[Collection(nameof(SignedInGame))]
public sealed class FleaMarketTest : IDisposable
{
    private const int FirstStage = 2000001, StagesToMarket = 7, Coupons = 9100012, FlowerStall = 3;

    private readonly SignedInGame _game = new();

    private static FleaMarketDataManager Market => SignedInGame.Data.FleaMarket;

    private static ApDataManager.ApItemInfo Energy => SignedInGame.Data.Ap.GetApItem(ApDataManager.DefaultApId)!;

    private static long Gold => SignedInGame.Data.Inventory.GetCurrencyAmount(InventoryDataManager.GoldId);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_first_stall_sells_its_till_is_emptied_once_and_a_second_stall_is_paid_once()
    {
        var popups = OpenLane();
        _game.Tap("Till");
        _game.Until(static () => IsAt(PageId.FleamarketCollection));
        _game.Tap("_btnPurchase");
        _game.Until(() => popups.GetTopPopup() is FleaMarketStallInfoPopup);
        _game.Tap("_btnPurchase");
        _game.Until(() => popups.GetTopPopup() is FleaMarketStallAcquirePopup);

        // It sells at once, and the way leads there when the player has seen it.
        _game.Until(static () => Market.AutoCollection != null);
        Assert.True(IsAt(PageId.FleamarketCollection));
        _game.Tap("_btnClose");
        _game.Until(static () => IsAt(PageId.Campaign) && Market.AutoCollection != null);
        Assert.Equal(FleaMarketSaleState.WaitCustomer, Lane.SaleState);

        _game.Clock.Ahead += TimeSpan.FromHours(2);
        _game.Tap("Till");
        _game.Until(() => popups.GetTopPopup() is FleaMarketRewardPopup);
        _game.Until(static () => Lane.CurrentCustomers.Count > 1);
        var served = Lane.CurrentCustomers[0];
        _game.Until(() => Lane.CurrentCustomers[0] != served);

        var sale = Market.AutoCollection!;
        long gold = sale.AcquiresStall!.Concat(sale.AcquiresCustomerPublics!.Values.SelectMany(static gifts => gifts))
            .Where(static taking => taking is { Type: TransactionItemType.Currency, MetaId: InventoryDataManager.GoldId }).Sum(static taking => taking.Amount);
        long before = Gold;
        _game.Tap("_btnGetReward");
        _game.Until(() => popups.IsOpenPopup(PopupId.CommonReward));
        Assert.True(gold > 120);

        // On a busy machine some minutes more have passed by now.
        var takings = sale.AcquiresStall!.ConvertAll(static taking => (taking.MetaId, taking.Amount));
        Assert.Contains(Enumerable.Range(120, 20), minutes => takings.SequenceEqual(Foretold(minutes)));
        Assert.Equal(gold, Gold - before);
        popups.CloseAll();
        _game.Until(() => Market.AutoCollection is { } next && next.StartedAt > sale.StartedAt);
        Assert.Equal((gold, 0), (Gold - before, Market.AutoCollection!.AcquiresStall!.Sum(static taking => taking.Amount)));

        _game.Until(static () => Market.HasFreeCollect);
        _game.Tap("RushHour");
        _game.Until(() => popups.GetTopPopup() is FleaMarketFastAutoRewardPopup);
        _game.Tap("_btnConfirm");
        _game.Until(() => popups.IsOpenPopup(PopupId.CommonCurrency));
        (long dia, before) = (SignedInGame.Data.Inventory.Dia, Gold);
        _game.Tap("_btnConfirm");
        _game.Until(() => popups.IsOpenPopup(PopupId.CommonReward));
        Assert.True(Gold > before && !Market.HasFreeCollect);
        Assert.True(SignedInGame.Data.Inventory.Dia >= dia);
        popups.CloseAll();

        _game.Arrange(player => player.Account.Level = 14);
        SignedInGame.Data.User.SetLevel(14);
        _game.GiveCurrency(Coupons, 200);
        _game.Arrive();
        _game.Arrange(static player => player.Energies.Change(ApDataManager.DefaultApId, -10));
        _game.Ask(SignedInGame.Data.Ap.RequestInventoryAp);
        long interval = Energy.Item.CurrentInterval;
        long coupons = SignedInGame.Data.Inventory.GetCurrencyAmount(Coupons);
        var book = ContentBase.OfScene<FleaMarketCollectionContent>();
        book.SetData(FleaMarketCollectionContent.TabViewType.Stall, null);
        book.OnStartContent();
        book.OnPurchase(book.StallList[FlowerStall - 1], null);
        _game.Until(() => popups.GetTopPopup() != null);
        _game.Tap("_btnConfirm");
        _game.Until(() => popups.IsOpenPopup(PopupId.FleamarketStallAcquire));
        _game.Until(static () => Market.AutoCollection is { } running && running.CompletedAt - running.StartedAt == TimeSpan.FromHours(10).TotalMilliseconds);
        Assert.Equal((coupons - 80, 2), (SignedInGame.Data.Inventory.GetCurrencyAmount(Coupons), Market.GetStallCount()));

        // It lets energy come faster, from now on.
        _game.Until(() => Energy.Item.CurrentInterval < interval);
        popups.CloseAll();

        // The other stall sells while the player still looks at what the first one brought in.
        _game.Clock.Ahead += TimeSpan.FromHours(1);
        before = Gold;
        book.OnChangeMainStall(FlowerStall);
        _game.Tap("_btnConfirm");
        _game.Until(() => popups.IsOpenPopup(PopupId.CommonReward));
        Assert.True(Gold > before);
        _game.Until(static () => Market is { MainStall.Id: FlowerStall, AutoCollection: not null });
        Assert.True(IsAt(PageId.FleamarketCollection) && popups.IsOpenPopup(PopupId.CommonReward));
        _game.Until(() =>
        {
            var top = popups.GetTopPopup();
            if (top != null) top.OnClick_Escape();
            return top == null;
        });
        _game.Until(static () => IsAt(PageId.Campaign) && Market.AutoCollection != null);
        Assert.Equal((FlowerStall, false), (Market.MainStall!.Id, Market.GetStall(1)!.IsMain));

        // Whoever rests on the road over midnight hears of the next free rush hour.
        SignedInGame.Data.BeginDay();
        _game.PassTo(_game.Clock.GetUtcNow().AddDays(1));
        _ = SignedInGame.Data.FollowDay();
        _game.Until(static () => Market.HasFreeCollect);
    }

    private static FleaMarketSaleActionController Lane => GameService.Instance.PageManager.CurrentPage!.GameObject.GetInChildren<FleaMarketSaleActionController>()!;

    [Fact]
    public void The_till_counts_no_minute_again_that_the_server_has_counted()
    {
        // No minute in which the till asks the server, which knows nothing of the sale that is made up here.
        const int Minutes = 121;
        OpenLane();
        long start = Util.GetCurrentTimeStampMilliseconds() - (long)TimeSpan.FromMinutes(Minutes).TotalMilliseconds + 500;
        Market.UpdateAutoCollectionInfo(new AutoCollection
        {
            StartedAt = start,
            ServerTime = start + (long)TimeSpan.FromMinutes(Minutes).TotalMilliseconds,
            CompletedAt = start + (long)TimeSpan.FromHours(10).TotalMilliseconds,
            StageId = SignedInGame.Data.Campaign.ClearedStage!.StageId,
        });
        var takings = Market.AutoCollection!.AcquiresStall = Foretold(Minutes).ConvertAll(static taking => new RewardItem { Type = TransactionItemType.Currency, MetaId = taking.CurrencyId, Amount = taking.Amount });
        ContentBase.OfScene<FleaMarketContent>().ShowTill();
        _game.Until(static () => Market.GetAutoCollectSpendTime() > TimeSpan.FromMinutes(Minutes));
        for (int i = 0; i < 5; i++) FrameLoop.Step();
        Assert.Equal(Foretold(Minutes), takings.ConvertAll(static taking => (taking.MetaId, taking.Amount)));
    }

    /// <summary>What the client works out by itself, as for the rush hour.</summary>
    private static List<(int CurrencyId, long Amount)> Foretold(int minutes) =>
        GameService.Instance.MetaTableManager.RewardCustomRepository.GetCurrencies(Market.StartedCampaignData!.AutoRewardId)
            .ConvertAll(rate => (rate.Id, Market.GetIncome(rate.Amount, minutes)));

    private static bool IsAt(PageId id) => GameService.Instance.PageManager.CurrentPage is { IsOpened: true } page && page.GetId() == id;

    private ScenePopupManager OpenLane()
    {
        _game.Arrive();
        for (int stage = FirstStage; stage < FirstStage + StagesToMarket; stage++) _game.Win(stage);
        _game.Arrive();
        Market.SetStallResponse(_game.Ask<GetStallResponse>(GameService.Instance.NetworkHandler.FleaMarket.GetStallsAsync));
        var popups = _game.OpenStage();
        ContentBase.OfScene<CampaignContent>().OnStartContent();
        ContentBase.OfScene<FleaMarketContent>().OnStartContent();
        _game.Tap("Market");
        return popups;
    }
}
