/*
 * Makes sample rows for the flea market's stalls, customers, gifts and commissions, paired with
 * their UI paths. Market sends the first four stalls through Stall, which joins each with its
 * level, buff and visitors from other tables. MarketCustomers works from the customer table and
 * uses its first customer for the gift rows.
 */
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Market;
using QvMetaTable.Tables;
using static Game.Ui.Rows.Market.FleaMarketCommissionBoardListItem;

namespace Showings.Interface;

/// <content>The flea market: its stalls and whoever comes there.</content>
public static partial class RowExamples
{
    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> Market()
    {
        yield return ("UI/Rows/Market/FleaMarketStallListItem", [.. Tables.FleaMarketStallRepository.GetValues().Take(4).Select(static (row, i) => Stall(row, i))]);
    }

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> MarketCustomers()
    {
        var customers = Tables.FleaMarketCustomerRepository.GetValues();
        yield return ("UI/Rows/Market/FleaMarketCustomerListItem",
            [.. customers.Skip(4).Take(6).Select(static (row, i) => new FleaMarketCustomerListItem.FleaMarketCustomerListItemData(i, row, i > 2, false))]);
        // The first gift's id is used as a reward id, so each of these four customers must have at
        // least one gift.
        yield return ("UI/Rows/Market/FleaMarketRewardListItem", [.. customers.Take(4).Select(static row =>
            new FleaMarketRewardListItem.FleaMarketRewardListItemData { CustomerData = row, RewardListItemData = UIUtils.GetMainRewardItemData(row.GiftRewards[0].Id, 0) })]);
        // Each gift is given the sum of all the customer's rates, so a share can be worked out:
        // rates of 10, 30 and 60 would pass 100 each time. The lambda is static and cannot capture
        // customers, so it reads the table again.
        yield return ("UI/Rows/Market/FleaMarketStallCustomerGiftListItem", [.. customers[0].GiftRewards.Select(static (gift, i) =>
            new FleaMarketStallCustomerGiftListItem.ItemData(gift, Tables.FleaMarketCustomerRepository.GetValues()[0].GiftRewards.Sum(static one => one.Rate), i))]);
        // One row per commission type, all with the same first commission, so only the type
        // differs.
        yield return ("UI/Rows/Market/FleaMarketCommissionBoardListItem", [.. Enum.GetValues<CommissionType>().Select(static type =>
            new FleaMarketCommissionBoardListItemData { Type = type, CommissionData = Tables.FleaMarketCommissionRepository.GetValues()[0] })]);
    }

    /// <summary>The one that is open, one that is owned too, one for sale and one that is locked.</summary>
    private static FleaMarketStallListItem.FleaMarketStallListItemData Stall(FleaMarketStallData row, int place) => new()
    {
        StallData = row,
        LvData = Tables.FleaMarketStallLvRepository.GetLvData(row.StallLvGroupNum, 1),
        BuffData = Tables.GlobalBuffRepository.Get(row.GlobalBuffId),
        CustomerDatas = [.. row.VisitCustomers.Select(static visitor => Tables.FleaMarketCustomerRepository.Get(visitor.Id)).OfType<FleaMarketCustomerData>()],
        Level = 1,
        IsMain = place == 0,
        IsGet = place < 2,
        IsLock = place == 3,
    };
}
