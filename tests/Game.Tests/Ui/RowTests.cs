/*
 * Fills list rows with records and reads back their texts, heights and computed values. Most rows
 * are made on the current page by Make, filled with UpdateView and read with Texts, while some
 * checks need only the item data. Two tests walk all of RowExamples: one compares a reused row
 * with a new one, the other opens each example in each language and looks for texts without enough
 * room. Step lets layout and late answers happen, so it must come before what depends on them is
 * read.
 */
using Game.MetaTable;
using Game.Showings.Interface;
using Game.Ui.Rows;
using Game.Ui.Rows.Events;
using Game.Ui.Rows.Guilds;
using Game.Ui.Rows.Market;
using Game.Ui.Rows.Packages;
using Game.Ui.Widgets;
using QvApiModels.Event;
using QvApiModels.Guild;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using static Game.Ui.Rows.Events.EventSeasonpassRewardListItem;

namespace Game.Tests.Ui;

/// <summary>Rows of lists, which show one record after the other.</summary>
public sealed class RowTests : InterfaceTest
{
    private const int ForFree = 1023;
    private const int ForMoney = 1045;
    private const float ScreenHeight = 1000;

    private static MetaTableManager Tables => Game.MetaTableManager;

    /// <summary>
    /// Looked up at each use, because the language test destroys the stage and shows a new one; a
    /// stored page would belong to the old stage.
    /// </summary>
    private static GameObject Page => Stage.GetPageView()!.GameObject;

    /// <summary>Whatever the language: nothing is cut off, lies over something else or touches an edge.</summary>
    [Fact]
    public void All_texts_have_the_room_they_need()
    {
        var faults = new HashSet<string>();
        foreach (var language in Enum.GetValues<LocalizeType>())
        {
            // The language is given when the stage is shown, so each language needs a new stage,
            // and the old one goes first.
            Stage.GameObject.DestroyNow();
            InterfaceStage.Show(static _ => { }, language);
            foreach (string name in RowExamples.All.Keys)
            {
                RowsPage.Open(name, Page);
                Step(30);
                var list = Page.GetInChildren<ScrollView>()!;
                // Moves down one screen at a time: a content height of 2500 is looked at from 0,
                // 1000 and 2000. The step after each move lets the list place its rows before they
                // are measured.
                for (float top = 0; top < list.Content.Height; top += ScreenHeight)
                {
                    list.Offset = new(0, top);
                    Step(1);
                    // A fault seen again at another offset gives the same line, and the set keeps
                    // it once.
                    faults.UnionWith(TextFit.FindFaults().Select(fault => $"{name} {language}: {fault}"));
                }

                // The next example must be alone on the page, or the search for the first
                // ScrollView could find this one's list.
                Page.DestroyChildren();
            }
        }

        // Comparing joined lines with an empty string makes a failure list all faults of all
        // languages at once.
        Assert.Equal("", string.Join('\n', faults));
    }

    [Fact]
    public void Every_row_shows_any_record_after_any_other_as_a_new_row_would()
    {
        foreach (var (name, examples) in RowExamples.All)
        {
            foreach (var (layout, records) in examples())
            {
                var used = Make<ListItem>(layout);
                // Records A, B, C are shown as C, B, A, A, B, C. The row meets neighbours in both
                // directions and the same record twice, and ends on the last one, which the fresh
                // row shows too. An example needs at least one record for this.
                foreach (var record in records.Reverse().Concat(records)) used.UpdateView(record);
                var fresh = Make<ListItem>(layout);
                fresh.UpdateView(records[^1]);
                // The store tells its prices a little later.
                Step(30);
                Assert.True(Texts(fresh).SequenceEqual(Texts(used)), $"{name}, {layout}: {string.Join(" | ", Texts(used))}, new: {string.Join(" | ", Texts(fresh))}");
                used.GameObject.DestroyNow();
                fresh.GameObject.DestroyNow();
            }
        }

        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(4, false, false, "Go")]
    [InlineData(5, false, false, "Claim")]
    [InlineData(5, true, false, "")]
    [InlineData(5, false, true, "")] // of a later part
    public void A_mission_leads_there_then_pays_then_rests(int score, bool isRewarded, bool isLocked, string key)
    {
        var row = Make<EventPartMissionListItem>("UI/Rows/Event/EventPartMissionListItem");
        row.UpdateView(new EventPartMissionListItem.EventListItemData(
            0, Tables.EventPartMissionRepository.GetValues()[0], new EventMission { QuestGoal = 5, QuestScore = score, Rewarded = isRewarded }, isLocked));
        // Only the words of the key are kept from the row's texts, so a row without a key gives an
        // empty string.
        Assert.Equal(key, string.Join(' ', Texts(row).Intersect(["Go", "Claim"])));
    }

    [Fact]
    public void A_reused_cell_keeps_neither_the_price_nor_the_mark_of_the_package_before()
    {
        var cell = Make<PackageshopCellListItem>("UI/Rows/Package/PackageshopCellListItem");
        // The paid package comes first so that the free one has something to replace; going back
        // to the paid one must then empty the badge's conditions again.
        cell.UpdateView(Package(ForMoney));
        cell.UpdateView(Package(ForFree));
        var badge = cell.GameObject.GetInChildren<UIBadge>()!;
        Assert.Equal(nameof(BadgeCondition.Packageshop_DailyFree), badge.Conditions);
        cell.UpdateView(Package(ForMoney));
        Assert.Equal("", badge.Conditions);

        cell.UpdateView(Package(ForFree));
        string price = Tables.PackageShopCustomRepository.GetPriceNoCash(ForFree);
        // Long enough for a late price of the paid package to arrive, which must not replace the
        // price of the free one.
        Step(120);
        Assert.Contains(price, Texts(cell));
    }

    [Fact]
    public void Steps_with_a_figure_are_higher_and_what_was_taken_cannot_be_taken_again()
    {
        var row = Make<EventSeasonpassRewardListItem>("UI/Rows/Event/EventSeasonpassRewardListItem");
        row.UpdateView(new EventSeasonpassRewardListItem.ItemData(0, RewardState.Done, RewardState.Possible, Tables.EventSeasonPassRewardRepository.GetValues()[0], true, false));
        Assert.Equal(148, row.Transform.Height);
        // The same row is filled again, so its height has to follow the new record's display type
        // and not stay at 148.
        row.UpdateView(new EventSeasonpassRewardListItem.ItemData(0, RewardState.None, RewardState.None, new EventSeasonPassRewardData { SeasonPassDisplayType = ItemDisplayType.SpineSd }, false, false));
        Assert.Equal(280, row.Transform.Height);

        var goods = Tables.EventTradeShopRepository.GetValues()[1];
        // The count is held to the limit: with a limit of 5, a count of 7 becomes 5 and reads
        // Done, and an update to 4 makes it None again.
        var data = new EventTradeShopListItem.ItemData(goods, goods.TradeMaxAmount + 2, 0);
        Assert.Equal((goods.TradeMaxAmount, EventTradeShopListItem.BuyState.Done), (data.BuyCount, data.BuyState));
        data.UpdateData(goods.TradeMaxAmount - 1);
        Assert.Equal(EventTradeShopListItem.BuyState.None, data.BuyState);
    }

    [Theory]
    [InlineData(1, 0, 0, 1)]
    [InlineData(2, 50, 100, 0.5f)]
    [InlineData(2, 0, 0, 0)] // nobody has scored yet
    public void A_share_is_measured_against_the_first_place(int order, int score, float first, float percent) =>
        Assert.Equal(percent, new GuildRaidContributionListItem.ContributionListItemData(new Rank { Order = order, Score = score }, first, 0).Percent);

    [Fact]
    public void Chances_have_one_decimal_and_days_are_as_high_as_they_have_attacks()
    {
        // A rate of 1 out of a total of 3 is 33.33 percent, cut to one decimal.
        Assert.Equal("33.3%", new FleaMarketStallCustomerGiftListItem.ItemData(new FleaMarketCustomerData.GiftReward { Rate = 1 }, 3, 0).StrRate);

        var day = Make<GuildRaidParticipateListItem>("UI/Rows/Guild/GuildRaidParticipateListItem");
        day.UpdateView(new GuildRaidParticipateListItem.GuildRaidParticipateListItemData { Day = 1 });
        // The height is read only after a step, here and below, since the layout has to run first.
        Step(1);
        Assert.Equal(80, day.Transform.Height);
        day.UpdateView(new GuildRaidParticipateListItem.GuildRaidParticipateListItemData
        {
            Day = 2,
            ParticipateScoreDatas = [.. Enumerable.Range(0, 6).Select(static i => new GuildRaidParticipateScore.ParticipateScoreData("Pip", i))],
        });
        Step(1);
        Assert.True(day.Transform.Height > 200, $"{day.Transform.Height}");
    }

    private static PackageshopCellListItem.PackageshopCellListItemData Package(int id) => new() { IsActive = true, TableId = id };

    /// <summary>All that is to be read, from the back to the front.</summary>
    private static List<string> Texts(Component row)
    {
        // Hidden and empty texts are left out, so leftovers in a switched-off part of a reused row
        // do not count. The order is kept, and the comparison of rows depends on it.
        var texts = new List<Text>();
        row.GameObject.GetAllInChildren(texts);
        return [.. texts.Where(static text => text.IsActiveAndEnabled && text.Value.Length > 0).Select(static text => text.Value)];
    }

    private static T Make<T>(string layout) where T : Component => LayoutLibrary.Load(layout).Create<T>(Page);
}
