using Game.Features.Events;
using Game.Features.Events.PartMissions;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Events;
using Game.Ui.Rows.Rewards;
using LocalServer.Campaign;
using QvEngine;
using QvEngine.Input;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using Tests.Shared.Play;

namespace Play.Tests.Data;

/// <summary>Events in parts and events that trade, with a real server behind it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class EventPartsTest : IDisposable
{
    private const int FirstSteps = 11;
    private const int Partner = 12;
    private const int BramsRoad = 121;
    private const int Bram = 1003;
    private const int Cake = 13;
    private const int Fair = 21;
    private const int FairPackage = 1026;
    private const int EventCoins = 9100015;
    private const int HeroTickets = 9100016;

    private readonly SignedInGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_part_is_done_row_by_row_paid_once_and_opens_the_next()
    {
        _game.Arrive();
        _game.Arrange(static player =>
        {
            player.Did(QuestObject.CampaignStageClear, 6);
            player.Did(QuestObject.HeroLevelUp, 5);
            player.Did(QuestObject.SummonHero);
        });
        var popups = Open(FirstSteps);

        for (int i = 0; i < 4; i++)
        {
            // The list stands at the first that can be taken.
            var row = FindAll<EventPartMissionListItem>().FindAll(static row => row.GetData() is EventPartMissionListItem.EventListItemData { CanReceive: true }).MinBy(static row => row.GetData()!.Index)!;
            var reward = ((EventPartMissionListItem.EventListItemData)row.GetData()!).RewardData!;
            long before = AmountOf(reward);
            Tap(row.Get<Button>()!);
            See(popups);
            Assert.Equal(before + reward.Amount, AmountOf(reward));
        }

        // What was taken is not to be had again.
        Tap(Find<EventPartMissionListItem>(static row => row.GetData() is { Index: 0 }).Get<Button>()!);
        FrameLoop.Step();
        Assert.IsType<EventPopup>(popups.GetTopPopup());

        long tickets = SignedInGame.Data.Inventory.GetCurrencyAmount(HeroTickets);
        Tap("PartReward");
        See(popups);
        Assert.Equal(tickets + 2, SignedInGame.Data.Inventory.GetCurrencyAmount(HeroTickets));

        // The page has gone on to the second part, whose rows now are open.
        Assert.All(FindAll<EventPartMissionListItem>(), static row => Assert.True(row.GetData() is EventPartMissionListItem.EventListItemData { IsLock: false, BeforePartGroupNum: 1 }));
        Assert.Equal([true, false], new PartMissionProgress(FirstSteps, Info(EventType.PartMission).UserEventMission).Parts.Take(2).Select(static part => part.Reward!.IsComplete));
    }

    [Fact]
    public void Coins_are_swapped_at_the_fair_until_nothing_is_left()
    {
        _game.Arrive();
        _game.GiveCurrency(EventCoins, 330);
        _game.Arrive();
        var popups = Open(Fair);
        Tap("TradeShop");
        long tickets = SignedInGame.Data.Inventory.GetCurrencyAmount(HeroTickets);
        for (int i = 1; i <= 2; i++)
        {
            _game.Until(() => FindAll<EventTradeShopListItem>().Count > 1);
            Tap(FindAll<Button>(Goods().GameObject)[^1]);
            _game.Until(() => popups.IsOpenPopup(PopupId.ShopBuyInfo));
            Tap("BuyThis");
            See(popups);
            Assert.Equal((tickets + i, 330 - (160 * i)), (SignedInGame.Data.Inventory.GetCurrencyAmount(HeroTickets), SignedInGame.Data.Inventory.GetCurrencyAmount(EventCoins)));
        }
        Assert.True(Goods().GetData() is EventTradeShopListItem.ItemData { BuyState: EventTradeShopListItem.BuyState.Done });

        // The back key leads from the stall to the fair, and from there out.
        var top = popups.GetTopPopup()!;
        top.OnClick_Escape();
        Assert.True(top.IsOpened && Find<Button>(static key => key.GameObject.Name == "TradeShop").GameObject.ActiveInHierarchy);
        top.OnClick_Escape();
        Assert.False(top.IsOpened);

        EventTradeShopListItem Goods() => Find<EventTradeShopListItem>(static row => row.GetData() is EventTradeShopListItem.ItemData { MetaData.ProductId: HeroTickets });
    }

    [Fact]
    public void The_fairs_package_can_be_looked_for_until_it_is_sold_out()
    {
        _game.Arrive();
        var shop = SignedInGame.Data.Packageshop;
        var looking = shop.RequestPackageInfoAsync();
        _game.Until(() => looking.IsCompleted);
        Assert.True(IsKeyFree());
        shop.UpdateDisplayStand(FairPackage, GameService.Instance.MetaTableManager.PackageShopRepository.GetOrThrow(FairPackage).PackagePurchaseCount);
        Assert.False(IsKeyFree());

        bool IsKeyFree()
        {
            var popups = Open(Fair);
            bool isFree = Find<Button>(static key => key.GameObject.Name == "_btnLimitPackageShop").Interactable;
            Assert.Equal(!isFree, Player.Texts().Contains(LocalText.GetString("Common_Sold_Out")));
            popups.CloseAll();
            return isFree;
        }
    }

    [Fact]
    public void The_next_line_is_said_once_the_last_one_is_done_and_paid()
    {
        _game.Arrive();
        _game.Clock.Ahead = TimeSpan.FromDays(2);
        var popups = Open(Cake);
        popups.CloseAll();
        _game.Arrange(static player => player.Did(QuestObject.AccessTime, 2));
        Open(Cake);
        Tap("start");
        _game.Until(static () => FindAll<EventPartMissionTalkListItem>().Count == 1);
        Tap(FindAll<EventPartMissionTalkListItem>()[0].Get<Button>()!);
        See(popups);
        _game.Until(() => FindAll<EventPartMissionTalkListItem>().Count == 2);
    }

    [Fact]
    public void A_partner_who_was_chosen_comes_along_and_their_road_goes_on_once_all_is_taken()
    {
        _game.Arrive();
        _game.Arrange(static player =>
        {
            player.State<CampaignState>().ClearedStageId = 2000010;
            player.Did(QuestObject.CampaignStageClear, 10);
            player.Reached(QuestObject.HeroLevel, 12, Bram);
        });
        _game.Arrive();
        var popups = Open(Partner);
        ContentBase.OfScene<EventContent>().OnReqChoice(GameService.Instance.MetaTableManager.EventChoiceGroupRepository.GetData(Partner, BramsRoad)!);
        _game.Until(() => popups.GetTopPopup() is not EventPopup);
        _game.Tap("_btnConfirm");
        _game.Until(static () => FindAll<EventPartMissionHeroGrownTap>().Count > 1);

        for (int i = 0; i < 3; i++)
        {
            Assert.Single(FindAll<EventPartMissionHeroGrownTap>(), static stop => stop.State == EventPartMissionHeroGrownTap.TapState.Open);
            Tap(FindAll<EventPartMissionListItem>().FindAll(static row => row.GetData() is EventPartMissionListItem.EventListItemData { CanReceive: true }).MinBy(static row => row.GetData()!.Index)!.Get<Button>()!);
            See(popups);
        }
        Assert.True(SignedInGame.Data.Hero.ContainsUnitMetaId(Bram));
        _game.Until(static () => FindAll<EventPartMissionHeroGrownTap>()[1].State == EventPartMissionHeroGrownTap.TapState.Open);
        Assert.All(FindAll<EventPartMissionListItem>(), static row => Assert.True(row.GetData() is EventPartMissionListItem.EventListItemData { IsLock: false, BeforePartGroupNum: 1 }));
    }

    private static Game.Data.EventInfoData Info(EventType type) => SignedInGame.Data.Event.GetEventInfos(type)![0];

    private static long AmountOf(RewardListItem.RewardListItemData reward) => SignedInGame.Data.Inventory.GetAmount(
        reward.RewardType == RewardListItem.RewardType.Currency ? RewardType.Currency : RewardType.Item, reward.MetaId);

    private static T Find<T>(Predicate<T> match) where T : Component => FindAll<T>().Find(match)!;

    private static List<T> FindAll<T>(GameObject? below = null) where T : Component
    {
        var found = new List<T>();
        (below != null ? below : GameService.Instance.PopupManager.GetTopPopup()!.GameObject).GetAllInChildren(found);
        // The pages beside the open one are there too.
        return found.FindAll(static one => one.GameObject.ActiveInHierarchy && MathF.Abs(one.Transform.Position.X) < Screen.Width / 2);
    }

    private ScenePopupManager Open(int eventId)
    {
        var popups = GameService.Instance.SceneController.GetCurScene() == null ? _game.OpenStage() : GameService.Instance.PopupManager;
        _ = ContentBase.OfScene<EventContent>().OnReqGetEventInfo(eventId);
        _game.Until(static () => GameService.Instance.PopupManager.GetTopPopup() is EventPopup { IsOpened: true });
        return popups;
    }

    /// <summary>As soon as a finger could do it.</summary>
    private void Tap(Button button)
    {
        FrameLoop.Step();
        _game.Until(button.TryTap, () => ScreenSearch.ObstacleTo(button.GameObject)!);
    }

    private void Tap(string name) => Tap(Find<Button>(button => button.GameObject.Name == name));

    /// <summary>Something came, and the player leaves it with the back key. Heroes make their entrance before.</summary>
    private void See(ScenePopupManager popups)
    {
        bool isSeen = false;
        _game.Until(() =>
        {
            if (popups.GetTopPopup() is not { IsOpened: true } top || top is EventPopup) return isSeen;
            isSeen |= top is CommonRewardPopup;
            top.OnClick_Escape();
            return false;
        });
    }
}
