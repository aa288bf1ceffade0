/*
 * Checks event and market rows through what they show and what their item data works out. Rows are
 * made from a layout, filled with UpdateView and read at once; the trade shop and the customer
 * gifts are checked on their data alone, without a row.
 */
using Game.Ui.Rows.Events;
using Game.Ui.Rows.Market;
using QvApiModels.Event;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using static Game.Ui.Rows.Events.EventSeasonpassRewardListItem;

namespace Game.Tests.Ui.Rows;

public sealed class EventRowTests : RowTest
{
    [Theory]
    [InlineData(4, false, false, "Go")]
    [InlineData(5, false, false, "Collect")]
    [InlineData(5, true, false, "")]
    [InlineData(5, false, true, "")] // of a later part
    public void A_mission_leads_there_then_pays_then_rests(int score, bool isRewarded, bool isLocked, string key)
    {
        var row = Make<EventPartMissionListItem>("Event/EventPartMissionListItem");
        row.UpdateView(new EventPartMissionListItem.EventListItemData(
            0, Tables.EventPartMissionRepository.GetValues()[0], new EventMission { QuestGoal = 5, QuestScore = score, Rewarded = isRewarded }, isLocked));
        // Other texts of the row are dropped, so only the key's word is compared, and no key means
        // an empty string.
        Assert.Equal(key, string.Join(' ', Texts(row).Intersect(["Go", "Collect"])));
    }

    [Fact]
    public void Steps_with_a_figure_are_higher_and_what_was_taken_cannot_be_taken_again()
    {
        var row = Make<EventSeasonpassRewardListItem>("Event/EventSeasonpassRewardListItem");
        row.UpdateView(new EventSeasonpassRewardListItem.ItemData(0, RewardState.Done, RewardState.Possible, Tables.EventSeasonPassRewardRepository.GetValues()[0], true, false));
        Assert.Equal(148, row.Transform.Height);
        // Filling the same row again must replace the height of 148 that the record before has
        // set.
        row.UpdateView(new EventSeasonpassRewardListItem.ItemData(0, RewardState.None, RewardState.None, new EventSeasonPassRewardData { SeasonPassDisplayType = ItemDisplayType.SpineSd }, false, false));
        Assert.Equal(280, row.Transform.Height);

        var goods = Tables.EventTradeShopRepository.GetValues()[1];
        // Two more than the limit are reported as bought; the data holds the count to the limit
        // and reads Done, and one below the limit opens it again.
        var data = new EventTradeShopListItem.ItemData(goods, goods.TradeMaxAmount + 2, 0);
        Assert.Equal((goods.TradeMaxAmount, EventTradeShopListItem.BuyState.Done), (data.BuyCount, data.BuyState));
        data.UpdateData(goods.TradeMaxAmount - 1);
        Assert.Equal(EventTradeShopListItem.BuyState.None, data.BuyState);
    }

    [Fact]
    public void Chances_have_one_decimal() =>
        Assert.Equal("33.3%", new FleaMarketStallCustomerGiftListItem.ItemData(new FleaMarketCustomerData.GiftReward { Rate = 1 }, 3, 0).StrRate);
}
