using Game.Features.Events;
using Game.Features.Events.PartMissions;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Events;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Play.Tests.Data;

/// <summary>Events in parts and events that trade, with a real server behind it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class EventPartsTest : IDisposable
{
    private const int FirstSteps = 11;
    private const int Cake = 13;
    private const int Fair = 21;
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

        EventTradeShopListItem Goods() => Find<EventTradeShopListItem>(static row => row.GetData() is EventTradeShopListItem.ItemData { MetaData.ProductId: HeroTickets });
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
        Assert.Single(FindAll<EventPartMissionTalkListItem>());
        Tap(FindAll<EventPartMissionTalkListItem>()[0].Get<Button>()!);
        See(popups);
        _game.Until(() => FindAll<EventPartMissionTalkListItem>().Count == 2);
    }

    private static Game.Data.EventInfoData Info(EventType type) => SignedInGame.Data.Event.GetEventInfos(type)![0];

    private static long AmountOf(RewardListItem.RewardListItemData reward) => SignedInGame.Data.Inventory.GetAmount(
        reward.RewardType == RewardListItem.RewardType.Currency ? RewardType.Currency : RewardType.Item, reward.MetaId);

    private static T Find<T>(Predicate<T> match) where T : Component => FindAll<T>().Find(match)!;

    private static List<T> FindAll<T>(GameObject? below = null) where T : Component
    {
        var found = new List<T>();
        (below != null ? below : GameService.Instance.PopupManager.GetTopPopup()!.GameObject).GetAllInChildren(found);
        return found.FindAll(static one => one.GameObject.ActiveInHierarchy);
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
        _game.Until(button.TryTap);
    }

    private void Tap(string name) => Tap(Find<Button>(button => button.GameObject.Name == name));

    /// <summary>Something came, and the player has seen it.</summary>
    private void See(ScenePopupManager popups)
    {
        _game.Until(() => popups.GetTopPopup() is CommonRewardPopup { IsOpened: true });
        popups.GetTopPopup()!.Close();
        _game.Until(() => popups.GetTopPopup() is EventPopup);
    }
}
