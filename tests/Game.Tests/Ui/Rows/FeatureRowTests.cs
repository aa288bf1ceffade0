/*
 * Checks single rows and item data of several features, each test standing alone. Most make a row,
 * fill it with UpdateView, change the record or the input and look at which named parts are
 * visible. Several fill the same row or place twice, because what the first record left behind
 * must not show with the second. Times are set around the current clock, so nothing has to wait
 * for real time to pass.
 */
using System.Numerics;
using Game.Features.Advent.Fields;
using Game.Services;
using Game.Ui;
using Game.Ui.Rows.Advents;
using Game.Ui.Rows.Chats;
using Game.Ui.Rows.Expeditions;
using Game.Ui.Rows.Fates;
using Game.Ui.Rows.Helpers;
using Game.Ui.Rows.Heroes;
using Game.Ui.Rows.Market;
using Game.Ui.Rows.Rewards;
using QvApiModels.Advent;
using QvApiModels.Expedition.Enums;
using QvApiModels.Hero;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Tests.Ui.Rows;

public sealed class FeatureRowTests : RowTest
{
    [Theory]
    [InlineData(12.5f, "12.50%")]
    [InlineData(0.00001f, "0.00%")]
    [InlineData(0.7199f, "0.72%")]
    public void A_chance_has_two_decimals(float rate, string text) => Assert.Equal(text, UIUtils.ToRateString(rate));

    [Theory]
    [InlineData(1, false, true)]
    [InlineData(4, false, false)]
    [InlineData(0, true, false)] // not in the ranking yet
    public void Only_the_first_three_of_a_ranking_have_medals(int place, bool isMine, bool hasMedal)
    {
        var row = Make<AdventChallengerRankListItem>("Advent/AdventChallengerRankListItem");
        row.UpdateView(new AdventChallengerRankListItem.ItemData(new AdventRankingList { RankingOrder = place, NickName = "Pip", Level = 3 }, 0) { IsMine = isMine });
        // Exactly one of the two rank pictures is visible. Place 0 counts as no place, so it gets
        // no medal although it is below 4.
        Assert.Equal((hasMedal, !hasMedal), (Sees(row, "_imgHighRank"), Sees(row, "_imgLowRank")));
        Assert.Equal(isMine, Sees(row, "_txtLowRankMy"));
        // A null record is allowed and switches the whole row off.
        row.UpdateView(null);
        Assert.False(row.IsActive);
    }

    [Fact]
    public void A_float_of_the_next_parade_stands_upright_where_one_has_fallen()
    {
        var place = LayoutLibrary.Load("UI/OutGame/Advent/Field/witch").Create(Root).GetInChildren<AdventMonsterInfo>()!;
        var field = Tables.AdventFieldRepository.GetValues()[0];
        place.UpdateFieldView(field, showGraphic: true, isClear: false);
        bool hasFallen = false;
        place.StartDeathFx(() => hasFallen = true);
        Step(60);
        Assert.True(hasFallen);
        // The same place is filled again after the fall, and this has to bring scale and rotation
        // back to 1 and 0, or the next float would appear as the last one ended.
        place.UpdateFieldView(field, showGraphic: true, isClear: false);
        var riding = Find(place, "riding").Transform;
        Assert.Equal((Vector2.One, 0f), (riding.Scale, riding.Rotation));
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(6, true)] // the mayor
    [InlineData(11, false)]
    [InlineData(13, true)] // a hero
    public void A_customer_who_is_a_VIP_has_a_star_and_a_frame_of_their_own(int customer, bool isVip)
    {
        // The icon is taken out of a stall's row, which holds several; the first is enough, as it
        // is filled directly.
        var icons = new List<FleaMarketCustomerIcon>();
        Make<FleaMarketStallListItem>("Market/FleaMarketStallListItem").GameObject.GetAllInChildren(icons);
        var icon = icons[0];
        icon.UpdateView(customer, isCheckGrayscale: false);
        Assert.Equal(isVip, Sees(icon, "_goVip"));
        Assert.Equal(Sprites.Find(isVip ? "customer_frame_vip" : "customer_frame"), Find(icon, "_imgFrame").Get<Image>()!.Sprite);
    }

    [Fact]
    public void Equipment_is_pictured_anew_once_it_is_released()
    {
        int release = Tables.ConstantRepository.GetInt("EquipmentReleaseLevel");
        var piece = Tables.EquipmentLvRepository.GetValues()[0];
        // The release level itself still gives the first item; only one level above it gives the
        // second.
        Assert.Equal(piece.ItemId1, new EquipListItem.EquipListItemData(piece.Id, release, 0, false, 0).ItemData!.Id);
        Assert.Equal(piece.ItemId2, new EquipListItem.EquipListItemData(piece.Id, release + 1, 0, false, 0).ItemData!.Id);
    }

    [Fact]
    public void A_boost_or_block_that_is_held_explains_itself_until_it_is_let_go()
    {
        var seen = new List<string>();
        var row = Make<HelperListItem>("Helper/HelperListItem");
        var data = new HelperListItem.HelperListItemData(0, Tables.HelperRepository.GetValues()[0]);
        row.ClickEvent = _ => seen.Add("tap");
        row.ClickEventBoost = (boost, _) => seen.Add(boost == null ? "no boost" : $"boost {boost.Index}");
        row.ClickEventBonus = (block, _) => seen.Add(block == null ? "no block" : "block");
        row.UpdateView(data);
        Step(2);
        var boosts = new List<HelperBattleBoostListItem>();
        row.GameObject.GetAllInChildren(boosts);
        // The two long touches report twice each, with the boost or block when held and with null
        // when let go. The short touch on the same boost reports neither and counts as a tap on
        // the row.
        Touch(boosts[1].GameObject, 60);
        Touch(Find(row, "_bonusBlock"), 60);
        Touch(boosts[1].GameObject, 5);
        Assert.Equal(["boost 1", "no boost", "block", "no block", "tap"], seen);
    }

    [Fact]
    public void A_hero_who_has_rested_enough_is_no_longer_grey()
    {
        int done = 0;
        var hero = new HeroInventoryUnitWithCostume { Id = 1, UnitMetaId = Tables.UnitRepository.GetValues()[0].Id, Level = 1 };
        var row = Make<DeckHeroListItemLarge>("Hero/DeckHeroListItemLarge");
        // The lock ends at a time in milliseconds, here one minute ahead, so the hero starts out
        // locked and grey.
        var data = new DeckHeroListItemLarge.DeckHeroListItemLargeData(hero, 0) { AdventLockEndTime = Util.GetCurrentTimeStampMilliseconds() + 60_000 };
        row.ActionDone = () => done++;
        row.UpdateView(data);
        Assert.True(data.IsGrayScale());
        Assert.True(Sees(row, "_adventDeckLock"));
        data.AdventLockEndTime = Util.GetCurrentTimeStampMilliseconds() - 1;
        row.UpdateView(data);
        // Filling the row after the lock has run out reports it once and sets the end time back to
        // 0, which also ends the grey.
        Assert.Equal((1, 0L, false), (done, data.AdventLockEndTime, data.IsGrayScale()));
        Assert.False(Sees(row, "_adventDeckLock"));
    }

    [Fact]
    public void An_expedition_that_comes_home_says_so_once()
    {
        int told = 0;
        var row = Make<ExpeditionListItem>("Expedition/ExpeditionListItem");
        var slot = new ExpeditionListItem.ExpeditionListItemData { State = ExpeditionState.Expedition, MetaData = Tables.ExpeditionRepository.GetValues()[0], Time = Util.GetCurrentTimeStamp() + 50 };
        row.UpdateView(slot);
        row.UpdateTime(_ => told++);
        Assert.Equal((0, true, false), (told, Sees(row, "_exploring"), Sees(row, "_complete")));
        // The end is moved into the past instead of waiting. The first UpdateTime after it reports
        // and switches the row to complete; the second must stay silent, so told is 1 and not 2.
        slot.Time = Util.GetCurrentTimeStamp() - 1;
        row.UpdateTime(_ => told++);
        row.UpdateTime(_ => told++);
        Assert.Equal((1, false, true), (told, Sees(row, "_exploring"), Sees(row, "_complete")));
    }

    [Fact]
    public void A_step_of_a_fate_tells_how_far_its_last_condition_is()
    {
        // A step with exactly one real condition leaves no doubt which one the title counts. First
        // throws if the tables have no such step.
        var step = Tables.FateLvRepository.GetValues().First(static row => row.FateActivates.Count(static one => one.FateActivateType != FateActivateType.None) == 1);
        var data = new FateDetailListItem.ItemData(new FateLvInfo { Id = step.Id, FateActivate = [new FateActivateInfo { FateActivateValue = 1 }] }, false, 0);
        // With a goal of 5, the title would end in " (1/5)", 1 being the value reached.
        Assert.EndsWith($" (1/{step.FateActivates[0].FateActivateValue})", data.GetTitle());
    }

    [Fact]
    public void A_late_message_does_not_reach_the_next_channel()
    {
        // Holds back the answer for channel a until the row already shows b, whose answer is ready
        // at once.
        var first = new TaskCompletionSource<string>();
        var row = Make<ChatChannelListItem>("Chat/ChatChannelListItem");
        row.GetLastMessage = channel => channel == "a" ? first.Task : Task.FromResult("of b");
        row.UpdateView(new ChatChannelListItem.ChatChanelListItemData { ChannelId = "a" });
        row.UpdateView(new ChatChannelListItem.ChatChanelListItemData { ChannelId = "b" });
        first.SetResult("of a");
        // Gives whatever waits for the late answer time to run; without it the check could pass
        // before the wrong text arrives.
        Step(2);
        Assert.Equal("of b", Read(row, "_txtBody"));
    }
}
