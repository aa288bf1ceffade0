using Game.Features.Heroes;
using Game.Features.Tavern;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Common;
using QvApiModels.Tavern.Enums;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Input;
using QvMetaTable.Defines;
using Tests.Shared.Play;

namespace Play.Tests.Data;

/// <summary>The tavern with a real server behind it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class TavernTest : IDisposable
{
    private const int HeroTicket = 9100016, GuestTicket = 9100010, MileageCoin = 9100020, FriendshipPoints = 9100006, FirstStage = 2000001, StagesToTavern = 4;

    private readonly SignedInGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Ten_guests_cost_ten_tickets_once_and_are_the_players_whatever_is_skipped()
    {
        _game.GiveCurrency(HeroTicket, 10);
        var (popups, calls) = OpenCall(0);
        (int before, long tickets) = (Stones(), SignedInGame.Data.Inventory.GetCurrencyAmount(HeroTicket));

        // The server may be busy with the player's bag: then the same call is sent once more.
        var client = GameService.Instance.NetworkHandler.Client!.Impl;
        string host = client.Host;
        using var line = new FaultyLine(host);
        int asked = 0;
        line.Answer = path => path == "/tavern/gacha/hero" && asked++ == 0 ? """{"ResultCode":7013,"Value":null,"ErrorMessage":"","TraceId":""}""" : null;
        client.Host = line.Address;

        var call = calls.Call(true);
        _ = calls.Call(true);
        _game.Until(() => SignedInGame.Data.Inventory.GetCurrencyAmount(HeroTicket) < tickets);

        // The answer to another question frees the player's hands, but nobody can go elsewhere while the guests are on their way.
        GameService.Instance.LoadingNotifyManager.Hide();
        Assert.NotEmpty(TouchBlock.Reasons);
        _game.Until(() => popups.GetTopPopup() is TavernGachaPopup { IsOpened: true });
        Assert.Empty(TouchBlock.Reasons);
        Assert.Equal(tickets - 10, SignedInGame.Data.Inventory.GetCurrencyAmount(HeroTicket));
        client.Host = host;
        Assert.Equal(2, asked);
        int came = Stones() - before;
        Assert.True(came > 0);
        SkipAll(popups);
        Assert.True(call.IsCompletedSuccessfully);
        Assert.Equal(came, Stones() - before);

        // What one leaves behind is counted in whole, so ten guests are ten cards.
        var cards = new List<TavernRewardListItem>();
        popups.GetTopPopup()!.GameObject.GetAllInChildren(cards);
        Assert.Equal(10, cards.Count(static card => card.GameObject.ActiveInHierarchy));
    }

    [Fact]
    public async Task Who_came_while_the_game_was_closed_is_shown_at_the_next_start_once()
    {
        _game.GiveCurrency(HeroTicket, 2);
        var (popups, calls) = OpenCall(0);
        _ = calls.Call(false);
        _game.Until(() => popups.GetTopPopup() is TavernGachaPopup { IsOpened: true });
        (int before, long tickets) = (Stones(), SignedInGame.Data.Inventory.GetCurrencyAmount(HeroTicket));

        _game.Clock.Ahead += TimeSpan.FromDays(5);
        _game.Arrive();
        popups = _game.OpenStage();
        Assert.Equal(before, Stones());
        var showing = TavernSwipeContent.ShowUnseen();
        _game.Until(() =>
        {
            Assert.False(showing.IsCompleted);                                // whatever else opens by itself waits until all have been seen
            if (popups.GetTopPopup() is CommonRewardPopup { IsOpened: true }) return true;
            if (popups.GetTopPopup() is { IsOpened: true } guest) guest.OnClick_Escape();
            return false;
        });
        popups.GetTopPopup()!.Close();
        _game.Until(() => showing.IsCompleted);
        Assert.Equal((before, tickets), (Stones(), SignedInGame.Data.Inventory.GetCurrencyAmount(HeroTicket)));
        Assert.Null(UnseenCall.Find());

        // One that never reached the server calls nobody.
        var lost = new UnseenCall(GachaDataType.Hero, calls.Packs[0].Draw.Id, 1, 0, "never-sent");
        var guests = lost.FindGuests();
        _game.Until(() => guests.IsCompleted);
        Assert.Null(await guests);
        _game.Arrive();
        Assert.Equal(tickets, SignedInGame.Data.Inventory.GetCurrencyAmount(HeroTicket));
    }

    [Fact]
    public void Diamonds_are_spent_after_a_question_and_without_enough_nobody_comes()
    {
        var (popups, calls) = OpenCall(0);
        long dia = SignedInGame.Data.Inventory.Dia;
        var price = DrawPrice.Of(calls.Packs[0].Draw, true, false);
        Assert.Equal((2, true, 900L), (price.Way, price.IsDia, price.Now.Amount));
        Assert.Equal(dia >= 900, price.IsEnough);

        var call = calls.Call(true);
        _game.Until(() => popups.GetTopPopup() != null);
        Assert.IsNotType<TavernGachaPopup>(popups.GetTopPopup());
        popups.GetTopPopup()!.OnClick_Escape();
        _game.Until(() => call.IsCompleted);
        Assert.Equal((dia, false), (SignedInGame.Data.Inventory.Dia, calls.IsBusy));
    }

    [Fact]
    public void Helpers_come_to_who_has_come_far_enough()
    {
        var (popups, calls) = OpenCall(2);
        Assert.False(calls.Packs[2].Unlock);
        calls.OpenSelectHelper();
        Assert.Null(popups.GetTopPopup());
    }

    /// <summary>Midnight passes while the player still reads who came: nobody else is called in the place of the old guest, and nothing is paid.</summary>
    [Fact]
    public void The_guest_of_the_week_leaves_without_taking_the_result_along()
    {
        _game.GiveCurrency(GuestTicket, 2);
        var (popups, calls) = OpenCall(1);
        _game.Clock.Ahead += calls.Packs[1].EndDate - _game.Clock.GetUtcNow() - TimeSpan.FromMinutes(1);
        var tavern = ContentBase.OfScene<TavernContent>();
        var opening = tavern.OnStartContentAsync();
        _game.Until(() => opening.IsCompleted);
        calls.Open(tavern.Packs, 1);
        var guest = calls.Packs[1];
        _ = calls.Call(false);
        SkipAll(popups);
        long tickets = SignedInGame.Data.Inventory.GetCurrencyAmount(GuestTicket);

        // The game hears of it by its next question.
        _game.Clock.Ahead += TimeSpan.FromMinutes(2);
        SignedInGame.Data.Ap.RefreshData();
        _game.Until(static () => GameService.Instance.PageManager.CurrentPage is TavernPage { IsOpened: true });
        Assert.NotEqual(guest.Draw.Id, tavern.Packs[1].Draw.Id);
        Assert.True(popups.GetTopPopup() is TavernPluralResultPopup { IsOpened: true });

        _game.Tap("_again");
        _game.Until(() => popups.GetTopPopup() is MessagePopup);
        Assert.Equal((tickets, false), (SignedInGame.Data.Inventory.GetCurrencyAmount(GuestTicket), calls.IsBusy));
    }

    /// <summary>A sale lasts a day. Whoever is in the tavern when it begins sees the new price without leaving.</summary>
    [Fact]
    public void A_sale_begins_at_midnight_under_the_eyes_of_the_player()
    {
        var (_, calls) = OpenCall(0);
        var saturday = _game.Clock.GetUtcNow().Date.AddDays((((int)DayOfWeek.Friday - (int)_game.Clock.GetUtcNow().DayOfWeek + 7) % 7) + 1);
        MoveTo(saturday.AddMinutes(-2));
        var tavern = ContentBase.OfScene<TavernContent>();
        var opening = tavern.OnStartContentAsync();
        _game.Until(() => opening.IsCompleted);
        calls.Open(tavern.Packs, 0);
        string usual = UIUtils.ToMonetary(DrawPrice.Of(calls.Packs[0].Draw, true, false).Now.Amount), cheaper = UIUtils.ToMonetary(DrawPrice.Of(calls.Packs[0].Draw, true, true).Now.Amount);
        Assert.Contains(usual, Player.Texts());
        Assert.DoesNotContain(cheaper, Player.Texts());

        MoveTo(saturday.AddMinutes(1));
        _game.Until(() => Player.Texts().Contains(cheaper));
    }

    [Fact]
    public void A_legend_who_leaves_at_midnight_makes_room_for_the_next()
    {
        OpenCall(0);
        var legends = ContentBase.OfScene<TavernLegendGachaContent>();
        MoveTo(SignedInGame.Data.Tavern.ScheduleResponse!.Legend!.OpenSchedules![^1].EndDate.UtcDateTime.AddMinutes(-2));
        var opening = legends.OnStartContentAsync();
        _game.Until(() => opening.IsCompleted && GameService.Instance.PageManager.CurrentPage is TavernLegendGachaPage { IsOpened: true });
        int leaving = legends.Packs[^1].Draw.Id;
        MoveTo(legends.Packs[^1].EndDate.UtcDateTime.AddMinutes(1));
        _game.Until(() => legends.Packs.TrueForAll(pack => pack.Draw.Id != leaving) && legends.Packs.Count > 1);
    }

    /// <summary>Guests go on with "OK" or with a tap anywhere, and the finger that does it goes on after the last one, fast or calm.</summary>
    [Theory]
    [InlineData("_btnBack", 20)]
    [InlineData("_btnBack", 54)]
    [InlineData("_again", 20)]
    [InlineData("_again", 54)]
    public void A_finger_that_sends_guest_after_guest_on_calls_no_others(string where, int framesBetweenTaps)
    {
        _game.GiveCurrency(GuestTicket, 3);
        var (popups, calls) = OpenCall(1);
        _ = calls.Call(false);
        SkipAll(popups);
        var key = ScreenSearch.Find(where, out _)!.Transform;
        var place = key.ToWorld(key.Rect.Center);
        _game.Tap("_again");
        int after = 0;
        _game.Until(() =>
        {
            if (popups.GetTopPopup() is var top && (top is MessagePopup || (!calls.IsBusy && (top == null || top is TavernPluralResultPopup { IsOpened: true })))) after++;
            if (Time.Frame % framesBetweenTaps == 0) SignedInGame.Tap(place);

            // The first words of somebody great go only by a key of their own.
            if (popups.GetTopPopup() is CommonUnitAppearSpeech { IsOpened: true } words) words.Close();
            return after > 600;
        });
        Assert.Equal(1, SignedInGame.Data.Inventory.GetCurrencyAmount(GuestTicket));
    }

    [Fact]
    public void Who_comes_several_times_is_new_first_and_then_leaves_stone_after_stone()
    {
        _game.Arrive();
        var hero = GameService.Instance.MetaTableManager.UnitRepository.GetValues().First(static unit => unit.SoulStoneId > 0);
        RewardItem Left(TransactionItemType type, int id, int amount, int total) =>
            new() { Type = type, MetaId = id, Amount = amount, TotalAcquiredCount = total, ReasonType = TransactionItemType.Hero, ReasonMetaId = hero.Id };
        int worth = GameService.Instance.MetaTableManager.ItemRepository.Get(hero.SoulStoneId)!.Value;
        var came = TavernReward.OfHeroes(
            [Left(TransactionItemType.Currency, MileageCoin, 2 * worth, 0), Left(TransactionItemType.Item, hero.SoulStoneId, 4, 4), new() { Type = TransactionItemType.Hero, MetaId = hero.Id, Amount = 1 }]);
        for (int i = 0; i < 20; i++)
        {
            var mixed = TavernReward.Mix(came);
            Assert.Equal([0, 1, 2, 3, 4], mixed.Take(5).Select(static guest => guest.SoulStones));
            Assert.All(mixed.Skip(5), static guest => Assert.Equal((TavernReward.ViewType.Mileage, MileageCoin), (guest.Kind, guest.MileageCurrencyId)));
        }
    }

    [Fact]
    public void A_helper_who_is_here_already_is_shown_with_the_money_that_is_paid()
    {
        _game.Arrive();
        var helper = GameService.Instance.MetaTableManager.HelperRepository.GetValues().First(static helper => helper.Value > 0);
        var shown = TavernReward.OfHelpers(
            [new() { Type = TransactionItemType.Currency, MetaId = FriendshipPoints, Amount = 2 * helper.Value, ReasonType = TransactionItemType.Helper, ReasonMetaId = helper.Id }]);
        Assert.Equal([(FriendshipPoints, (long)helper.Value), (FriendshipPoints, helper.Value)], shown.Select(static one => (one.MileageCurrencyId, one.Mileage)));
    }

    /// <summary>What is on its way at that moment is skipped too: a guest at the door, or a thing in a lantern.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_skips_meets_nobody_well_known_and_looks_at_no_thing(bool isLegend)
    {
        _game.Arrive();
        var (popups, tables) = (_game.OpenStage(), GameService.Instance.MetaTableManager);
        var known = tables.UnitRepository.GetValues().First(static unit => unit.SoulStoneId > 0 && unit.BirthGrade < BirthGrade.Star5);
        var guests = TavernReward.OfHeroes(
            [new() { Type = TransactionItemType.Item, MetaId = known.SoulStoneId, Amount = 1, TotalAcquiredCount = 1, ReasonType = TransactionItemType.Hero, ReasonMetaId = known.Id }]);
        var coins = new RewardItem { Type = TransactionItemType.Currency, MetaId = MileageCoin, Amount = 1 };
        popups.OpenPopup(PopupId.TavernGacha);
        _game.Until(() => popups.GetTopPopup() is TavernGachaPopup { IsOpened: true });
        var show = (TavernGachaPopup)popups.GetTopPopup()!;
        var playing = isLegend ? show.PlayLegendsAsync(TavernReward.OfLegends([coins, coins], null), tables.LegendGachaTypeRepository.GetValues()[0]) : show.PlayAsync(guests, false);
        _game.Until(static () => ScreenSearch.Find("_goWaitInput", out _) != null);
        if (isLegend)
        {
            _game.Tap("_btnTouch");
            var clips = new List<ClipPlayer>();
            show.GameObject.GetAllInChildren(clips);
            _game.Until(() => clips.Exists(static clip => clip.GameObject is { Name: "_lantern", ActiveInHierarchy: true }));
        }

        show.OnClick_Escape();
        _game.Until(() => playing.IsCompleted || popups.GetTopPopup() != show);
        Assert.Same(show, popups.GetTopPopup());
    }

    /// <summary>A legend who is here already comes again, with pieces in their hands, or with coins when there are enough of those. Costumes are no lantern of their own.</summary>
    [Fact]
    public void Each_lantern_shows_what_it_brought()
    {
        _game.Arrive();
        var tables = GameService.Instance.MetaTableManager;
        var legend = tables.UnitRepository.Get(tables.LegendGachaTypeRepository.GetValues()[0].UnitId)!;
        int step = Math.Max(1, tables.ItemRepository.Get(legend.LegendPieceId)!.LegendPieceCount);
        var shown = TavernReward.OfLegends(
            [
                new() { Type = TransactionItemType.Hero, MetaId = legend.Id, Amount = 1 },
                new() { Type = TransactionItemType.HeroCostume, MetaId = legend.NormalCostumeId, Amount = 1 },
                new() { Type = TransactionItemType.Item, MetaId = legend.LegendPieceId, Amount = (2 * step) + 1, ReasonType = TransactionItemType.Hero, ReasonMetaId = legend.Id },
                new() { Type = TransactionItemType.Currency, MetaId = MileageCoin, Amount = 100, ReasonType = TransactionItemType.Hero, ReasonMetaId = legend.Id },
            ],
            [LegendGachaGrade.Legend, LegendGachaGrade.Unique]);
        Assert.Equal([TavernReward.ViewType.Hero, .. Enumerable.Repeat(TavernReward.ViewType.LegendPiece, 3), TavernReward.ViewType.Mileage], shown.Select(static one => one.Kind));
        Assert.Equal((MileageCoin, 100, true), (shown[^1].MileageCurrencyId, shown[^1].Mileage, shown[^1].IsRest));
        Assert.All(shown, one => Assert.Equal(legend, one.Unit));
        Assert.Equal([step, step, 1], shown.Take(1..4).Select(static one => one.Reward!.Amount));
        Assert.Equal([GachaGrade.Legend, GachaGrade.Unique], shown.Take(2).Select(static one => one.Grade));
    }

    private void MoveTo(DateTime time) => _game.PassTo(new DateTimeOffset(time, TimeSpan.Zero));

    /// <summary>Whoever is new is shown even then, and closed by the back key.</summary>
    private void SkipAll(PopupManager popups)
    {
        _game.Until(() =>
        {
            var top = popups.GetTopPopup();
            if (top is TavernPluralResultPopup { IsOpened: true }) return true;
            if (top != null && top is not TavernPluralResultPopup)
            {
                if (top is TavernGachaPopup) top.OnClick_Escape();
                else top.Close();
            }

            return false;
        });
        for (int i = 0; i < 120; i++) FrameLoop.Step();
    }

    private static int Stones() => SignedInGame.Data.Hero.GetHeroInventoryUnits().Count * 1000
        + (int)SignedInGame.Data.Inventory.GetItems().Sum(static item => item.Count) + (int)SignedInGame.Data.Inventory.Mileage;

    private (ScenePopupManager Popups, TavernSwipeContent Calls) OpenCall(int index)
    {
        // The tavern opens for those who have walked a little.
        _game.Arrive();
        for (int stage = FirstStage; stage < FirstStage + StagesToTavern; stage++) _game.Win(stage);
        _game.Arrive();
        var popups = _game.OpenStage();
        var tavern = ContentBase.OfScene<TavernContent>();
        _ = tavern.OnStartContentAsync();
        _game.Until(static () => GameService.Instance.PageManager.CurrentPage is TavernPage { IsOpened: true });
        Assert.Equal([TavernPack.TavernType.Hero, TavernPack.TavernType.Pickup, TavernPack.TavernType.Helper], tavern.Packs.Select(static pack => pack.Type));
        var calls = ContentBase.OfScene<TavernSwipeContent>();
        calls.Open(tavern.Packs, index);
        return (popups, calls);
    }
}
