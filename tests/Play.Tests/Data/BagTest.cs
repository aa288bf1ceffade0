using Game.Data;
using Game.Features.Bag;
using Game.Features.Decks;
using Game.Features.Heroes;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Rows.Items;
using LocalServer.Inventory;
using QvApiModels.Common;
using QvApiModels.Inventory.Private;
using QvEngine;
using QvEngine.Input;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using Showings.Interface;
using Tests.Shared.Play;
using Stack = Game.Ui.Rows.Items.InventoryItemListItem.InventoryItemListItemData;

namespace Play.Tests.Data;

/// <summary>The bag with a real server behind it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class BagTest : IDisposable
{
    private const int Pouches = 12;

    private readonly SignedInGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_stack_is_used_up_as_often_as_chosen_and_the_page_shows_what_is_left()
    {
        var tables = GameService.Instance.MetaTableManager;
        var pouch = tables.ItemRepository.ItemDatas.First(static item => item is { PopupType: ItemPopupType.Use, ConsumeType: ConsumeType.GetCurrency });
        _game.Give(pouch.Id, Pouches);
        var (popups, bag) = OpenBag();
        long before = SignedInGame.Data.Inventory.GetCurrencyAmount(pouch.GetCurrencyId);

        bag.OnOpenItemPopup(pouch.Id);
        _game.Until(() => popups.IsOpenPopup(PopupId.InventoryItemUse));
        TapKey(popups, static key => key.Text == "+10");
        Assert.Contains($"11/{Pouches}", Player.Texts());
        TapKey(popups, static key => key.AnswersEnter);
        _game.Until(() => popups.IsOpenPopup(PopupId.CommonReward));

        Assert.False(popups.IsOpenPopup(PopupId.InventoryItemUse));
        Assert.Equal(1, SignedInGame.Data.Inventory.GetItemAmount(pouch.Id));
        Assert.Equal(before + (11L * pouch.Value), SignedInGame.Data.Inventory.GetCurrencyAmount(pouch.GetCurrencyId));
        Assert.Equal(1, bag.InvnetoryItemListDatas.Single(stack => stack.MetaId == pouch.Id).RewardItemData!.Amount);
    }

    [Fact]
    public void A_box_with_a_choice_opens_when_enough_is_chosen()
    {
        var tables = GameService.Instance.MetaTableManager;
        var box = tables.ItemRepository.ItemDatas.First(static item => item.PopupType == ItemPopupType.ConsumableSelectBox);
        var wanted = tables.ConsumableSelectRepository.Get(box.Id)[^1];
        _game.Give(box.Id, 2);
        var (popups, bag) = OpenBag();

        bag.OnOpenItemPopup(box.Id);
        var choice = ContentBase.OfScene<InventoryItemSelectContent>();
        choice.OnReqUseConsumableSelectBoxAsync(1);
        Assert.False(choice.IsComplete);
        foreach (var entry in choice.Data!.ListItemDatas.TakeLast(choice.Data.SelectNum)) choice.Choose(entry);
        choice.OnReqUseConsumableSelectBoxAsync(2);
        _game.Until(() => popups.IsOpenPopup(PopupId.CommonReward));

        Assert.Equal(0, SignedInGame.Data.Inventory.GetItemAmount(box.Id));
        Assert.DoesNotContain(bag.InvnetoryItemListDatas, stack => stack.MetaId == box.Id);
        if (wanted.Type == ConsumableSelectType.Item) Assert.Equal(2L * wanted.RewardAmount, SignedInGame.Data.Inventory.GetItemAmount(wanted.RewardId));
    }

    /// <summary>The key that takes a hero for good lies below the one that closes the hero's card, and half a second is too short to see that.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Closing_the_card_of_a_hero_twice_takes_nobody(bool byEnterKey)
    {
        const int Invitation = 9200606;
        _game.Give(Invitation, 1);
        var (popups, bag) = OpenBag();
        bag.OnOpenItemPopup(Invitation);
        _game.Tap("InventoryItemSelectItem#1");
        _game.Tap("InventoryItemSelectItem/_btnInfo#1");
        _game.Until(static () => ScreenSearch.Find("HeroCardOk", out _) != null);
        var key = ScreenSearch.Find("HeroCardOk", out _)!.Transform;
        var place = key.ToWorld(key.Rect.Center);
        for (int frame = 0; frame < 120; frame++)
        {
            if (frame is 30 or 60) Close();
            FrameLoop.Step();
        }

        // What is asked for now is answered after what was asked for before.
        _game.Ask(SignedInGame.Data.Ap.RequestInventoryAp);
        Assert.IsType<InventoryItemSelectPopup>(popups.GetTopPopup());
        Assert.Equal(1, SignedInGame.Data.Inventory.GetItemAmount(Invitation));

        void Close()
        {
            if (!byEnterKey) SignedInGame.Tap(place);
            else
            {
                InputFeed.KeyDown(Key.Enter);
                InputFeed.KeyUp(Key.Enter);
            }
        }
    }

    /// <summary>Nobody should learn after the choice that a thing is of no use yet.</summary>
    [Fact]
    public void Stones_clothes_and_copies_say_what_they_are_good_for_before_they_are_chosen()
    {
        _game.Arrive();
        var tables = GameService.Instance.MetaTableManager;
        var units = tables.UnitRepository.GetValues().Where(static unit => unit.SoulStoneId > 0).ToLookup(static unit => SignedInGame.Data.Hero.ContainsUnitMetaId(unit.Id));
        var (here, absent) = (units[true].First(), units[false].First(static unit => unit.AwakenCostumeId > 0));
        Assert.Null(Notice(RewardType.Item, here.SoulStoneId));
        Assert.NotNull(Notice(RewardType.Item, absent.SoulStoneId));
        Assert.NotNull(Notice(RewardType.HeroCostume, absent.AwakenCostumeId));

        // A box with a piece of one's choice is of use until nothing in it is, and so is one that brings any stone.
        const int LegendBox = 9200607, StoneBox = 9200508;
        int[] inside = [.. tables.ConsumableSelectRepository.Get(LegendBox).Select(static choice => choice.RewardId), .. tables.ConsumableBoxRepository.Get(StoneBox).Select(static prize => prize.RewardId)];
        Assert.Null(Notice(RewardType.Item, LegendBox, 2));
        foreach (int item in inside)
        {
            Assert.Null(Notice(RewardType.Item, StoneBox, 2));
            SignedInGame.Data.Inventory.UpdateItemAmount(item, item, 1000);
        }

        Assert.Contains("100", Notice(RewardType.Item, LegendBox, 2), StringComparison.Ordinal);
        Assert.Contains("16", Notice(RewardType.Item, StoneBox, 2), StringComparison.Ordinal);
        Assert.Equal((null, true, true), (Notice(RewardType.Hero, absent.Id), Notice(RewardType.Hero, absent.Id, 2) != null, Notice(RewardType.Hero, here.Id) != null));

        static string? Notice(RewardType type, int id, int amount = 1) => UIUtils.GetRewardData(type, id, amount, 0)!.GetNotice();
    }

    [Fact]
    public void Things_lie_on_their_shelves_in_the_order_that_the_player_chose()
    {
        var (_, bag) = OpenBag();
        bag.SetFilterType(InventoryContent.FilterType.Etc);
        bag.UpdateItemSort((int)SortDropdownDataManager.InvenSortType.Count, false);
        Assert.Equal(
            bag.InvnetoryItemListDatas.Select(Key).Order(), bag.InvnetoryItemListDatas.Select(Key));

        static (int, int, int) Key(Stack stack) => ((int)stack.Category, stack.RewardItemData!.Amount, stack.RewardItemData.ItemData!.Id);
    }

    [Fact]
    public void What_had_run_out_and_comes_again_while_another_page_hides_the_bag_is_the_newest_there()
    {
        int[] boosts = [.. GameService.Instance.MetaTableManager.ItemRepository.ItemDatas
            .Where(static item => item is { Category: ItemCategory.Boost, IsDisplayInventory: true }).Select(static item => item.Id).Take(2)];
        foreach (int boost in boosts)
        {
            _game.Give(boost, 1);
            _game.Clock.Pass(TimeSpan.FromMinutes(1));
        }

        var (_, bag) = OpenBag();
        bag.UpdateItemSort((int)SortDropdownDataManager.InvenSortType.ReceiveTime, true);
        Assert.Equal(boosts[1], First());

        PageExamples.All[PageId.Heroes](GameService.Instance);
        _game.Until(static () => GameService.Instance.PageManager.CurrentPage is HeroesPage { IsOpened: true });
        long all = SignedInGame.Data.Inventory.GetItemAmount(boosts[0]);
        List<RewardItem> paid = [], got = [];
        _game.Arrange(player => paid = player.Pay(TransactionReason.Test, Goods.Item(boosts[0], all)));
        _game.Arrange(player => got = player.Grant(TransactionReason.Test, Goods.Item(boosts[0], 2)).All);
        SignedInGame.Data.Inventory.UpdateReward(InventoryUpdateType.Consume, paid);
        SignedInGame.Data.Inventory.UpdateReward(InventoryUpdateType.Acquires, got);
        GameService.Instance.PageManager.CurrentPage!.Close();
        Assert.Equal(boosts[0], First());

        // The server lists it the same way at the next start.
        _game.Arrive();
        bag.UpdateData();
        Assert.Equal(boosts[0], First());

        int First() => bag.InvnetoryItemListDatas.First(static stack => stack.Category == SortItemCategory.Boost).MetaId;
    }

    /// <summary>From the helpers and from the troop ways lead to where boosts are to be had.</summary>
    [Theory]
    [InlineData(PageId.Heroes)]
    [InlineData(PageId.DeckSetup)]
    public void Boosts_that_the_player_has_got_on_the_way_are_with_the_helper_when_they_come_back(PageId from)
    {
        const int Helper = 1;
        var (pages, tables) = (GameService.Instance.PageManager, GameService.Instance.MetaTableManager);
        int boost = tables.BoostRepository.Get(tables.HelperRepository.Get(Helper)!.Boosts[0].Id)!.ItemId;
        _game.Arrange(player =>
        {
            player.State<LocalServer.Campaign.CampaignState>().ClearedStageId = 2000040;
            player.Grant(TransactionReason.Test, Goods.Helper(Helper));
            player.Pay(TransactionReason.Test, Goods.Item(boost, player.Bag.Item(boost)));
        });
        OpenBag();
        SignedInGame.Data.GameMode.SetGameMode(GameMode.Campaign);
        PageExamples.All[from](GameService.Instance);
        _game.Until(() => pages.CurrentPage!.GetId() == from);
        if (from == PageId.DeckSetup) ContentBase.OfScene<DeckSetupContent>().SetSelectedHelper(Helper);
        PageExamples.All[PageId.Inventory](GameService.Instance);
        _game.Until(() => pages.CurrentPage is InventoryPage { IsOpened: true });
        List<RewardItem> got = [];
        _game.Arrange(player => got = player.Grant(TransactionReason.Test, Goods.Item(boost, 1)).All);
        SignedInGame.Data.Inventory.UpdateReward(InventoryUpdateType.Acquires, got);
        pages.CurrentPage!.Close();
        Assert.Equal(1, from == PageId.DeckSetup
            ? SignedInGame.Data.Helper.SelectedHelper!.Boosts[0].Count
            : ContentBase.OfScene<HeroesContent>().HelperDatas.Find(static row => row.ListItemData.HelperId == Helper)!.ListItemData.BoostListItemDatas[0].Amount);
    }

    private (ScenePopupManager Popups, InventoryContent Bag) OpenBag()
    {
        _game.Arrive();
        var popups = _game.OpenStage();
        PageExamples.All[PageId.Inventory](GameService.Instance);
        _game.Until(static () => GameService.Instance.PageManager.CurrentPage is InventoryPage { IsOpened: true });
        return (popups, ContentBase.OfScene<InventoryContent>());
    }

    private void TapKey(PopupManager popups, Func<Button, bool> which)
    {
        var buttons = new List<Button>();
        popups.GetTopPopup()!.GameObject.GetAllInChildren(buttons);
        _game.Tap(buttons.Single(which));
    }
}
