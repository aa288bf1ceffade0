using System.Diagnostics;
using System.Numerics;
using Game.Battle.Results;
using Game.Ui.Popups;
using QvApiModels.League;
using QvApiModels.Member;
using QvEngine.Drawing;
using QvEngine.Input;
using Showings.Interface;

namespace Game.Tests.Ui;

public sealed class ResultPopupTest : InterfaceTest
{
    [Fact]
    public void Whoever_has_reached_the_last_level_keeps_it_and_a_full_bar()
    {
        PopupExamples.All[PopupId.IngameResult](Popups);
        var last = Game.MetaTableManager.UserLevelRepository.GetValues().MaxBy(static row => row.UserLevel)!;
        var user = Game.DataManager.User.User = new User { Level = last.UserLevel, Exp = last.ExpAmount };
        float value = IngameResultPopup.GetUserLevelAndFillAmount(user);
        ((IngameResultPopup)Popups.GetTopPopup()!).SetUserExp(value, value, null);
        Step(2);
        var labels = new List<Text>();
        Popups.GetTopPopup()!.GameObject.GetAllInChildren(labels);
        Assert.Contains($"Lv.{last.UserLevel}", labels.ConvertAll(static label => label.Value));
    }

    [Fact]
    public void The_profile_of_the_last_level_counts_towards_no_other()
    {
        int last = Game.MetaTableManager.UserLevelRepository.GetValues().Max(static row => row.UserLevel);
        Popups.OpenUserInfoPopup(new Profile { User = new User { Level = last, Exp = 1665 } });
        Step(2);
        var labels = new List<Text>();
        Popups.GetTopPopup()!.GameObject.GetAllInChildren(labels);
        string[] texts = [.. labels.Select(static label => label.Value)];
        Assert.Contains("MAX", texts);
        Assert.DoesNotContain(texts, static text => text.StartsWith("1,665", StringComparison.Ordinal));
    }

    [Fact]
    public void No_tap_that_was_meant_for_a_card_takes_the_result_of_a_duel_away()
    {
        var key = new Vector2(0, -579);
        PopupExamples.All[PopupId.IngameGuildDuelResult](Popups);
        Step(2);
        Tap(key);
        Assert.True(Popups.IsOpenPopup(PopupId.IngameGuildDuelResult));
        Step(60);
        Tap(key);
        Assert.False(Popups.IsOpenPopup(PopupId.IngameGuildDuelResult));
    }

    [Fact]
    public void No_tap_that_was_meant_for_the_board_gives_a_battle_up_that_can_go_on()
    {
        int givenUp = 0;
        Popups.OpenPopup(PopupId.IngameResult, popup =>
        {
            var result = (IngameResultPopup)popup;
            result.OnInitialize();
            result.SetFailView([]);
            result.AddRetryBtn(20, null);
            result.AddClose(() => givenUp++);
        });
        Step(2);
        var page = Popups.GetTopPopup()!;
        Tap(new Vector2(0, -600));
        page.OnClick_Escape();
        Assert.Equal(0, givenUp);
        Step(90);
        Tap(new Vector2(0, -600));
        Assert.Equal(0, givenUp);
        for (int i = 0; i < 5 && givenUp == 0; i++) page.OnClick_Escape();
        Assert.Equal(1, givenUp);
    }

    /// <summary>The last swipe is often still under way when the battle is won.</summary>
    [Fact]
    public void A_tap_that_was_meant_for_the_board_does_not_hurry_the_victory()
    {
        PopupExamples.All[PopupId.IngameResult](Popups);
        Step(20);
        var result = (IngameResultPopup)Popups.GetTopPopup()!;
        Tap(Vector2.Zero);
        Assert.True(result.IsComingIn);
        Step(50);
        Tap(Vector2.Zero);
        Assert.False(result.IsComingIn);
    }

    [Fact]
    public void A_tap_that_was_meant_for_the_result_does_not_take_the_new_level_away()
    {
        PopupExamples.All[PopupId.CommonUserLevelup](Popups);
        Step(30);
        Tap(new Vector2(0, -600));
        Assert.True(Popups.IsOpenPopup(PopupId.CommonUserLevelup));
        Step(30);
        Tap(new Vector2(0, -600));
        Assert.False(Popups.IsOpenPopup(PopupId.CommonUserLevelup));
    }

    /// <summary>And not over the board of the battle.</summary>
    [Fact]
    public void The_present_for_a_new_league_lies_over_the_news_of_it()
    {
        var answer = new ChallengeResultResponse { HasPromotion = true, PromotionReward = new Reward { Acquires = PopupExamples.Spoils } };
        _ = IngameLeagueWarResultContent.Show(null!, new BattleResult.League(true, answer), Game.DataManager.Hero.GetHeroInventoryUnits());
        var patience = Stopwatch.StartNew();
        while (!Popups.IsOpenPopup(PopupId.CommonReward) && patience.Elapsed < Patience.Long)
        {
            var top = Popups.GetTopPopup();
            if (top != null) top.OnClick_Escape();
            Step(1);
        }

        Assert.True(Popups.IsOpenPopup(PopupId.CommonReward) && Popups.IsOpenPopup(PopupId.IngameLeaguePromote));
    }

    [Theory]
    [InlineData(true, true, "key_cream", "card_green")]
    [InlineData(false, true, "key_green", "common_list_bg")]
    [InlineData(true, false, "key_green", "common_list_bg")] // whoever can grow was not there
    public void A_try_for_diamonds_is_the_loud_way_on_only_when_nobody_of_the_troop_can_grow(bool canPay, bool wasThere, string tryAgain, string heroes)
    {
        if (!canPay)
        {
            Game.DataManager.Inventory.SetInventoryItems([]);
            Game.DataManager.Inventory.SetInventoryCurrencies([]);
        }

        Popups.OpenPopup(PopupId.IngameResult, popup =>
        {
            var result = (IngameResultPopup)popup;
            result.OnInitialize();
            result.SetFailView(wasThere ? Game.DataManager.Hero.GetHeroInventoryUnits() : []);
            result.AddRetryBtn(20, null);
        });
        Step(90);
        Assert.Equal(tryAgain, Sprite("_buttonContinue"));
        Assert.Equal(heroes, Sprite("_btnHeroUpgrade"));

        static string? Sprite(string key) => ((Image)ScreenSearch.Find(key, out _)!.Get<Image>()!).Sprite?.Name;
    }
}
