/*
 * Makes sample rows for shop packages, notices, league rewards and chat channels, paired with
 * their UI paths. Packages reads the package and product tables, while News is fixed text that
 * needs no table. Leagues derives its rows from enum values, so a new league appears there without
 * a change. As iterators, they build a list only when the caller reaches it.
 */
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Chats;
using Game.Ui.Rows.Leagues;
using Game.Ui.Rows.Notices;
using Game.Ui.Rows.Packages;
using QvApiModels.Chat.Enums;
using QvMetaTable.Defines;
using LeagueType = QvApiModels.League.LeagueType;
using Kind = Game.Ui.Rows.Rewards.RewardListItem.RewardType;

namespace Showings.Interface;

/// <content>Packages, news, leagues and channels.</content>
public static partial class RowExamples
{
    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> Packages()
    {
        var packages = Tables.PackageShopRepository.GetValues();
        var products = Tables.PackageProductRepository.GetValues();
        // Filters to the cell layout before taking three. ResourceName joins the resource and the
        // page index, so "spring" with page 2 becomes "spring_2".
        yield return ("UI/Rows/Package/PackageshopCellListItem", [.. packages.Where(static row => row.PackageLayoutType == PackageLayoutType.CellList).Take(3).Select(static (row, i) =>
            new PackageshopCellListItem.PackageshopCellListItemData { Index = i, IsActive = true, TableId = row.Id, ResourceName = $"{row.PackageResource}_{row.PackagePageIndex}" })]);
        // The three product lists take neighbouring parts of one table, positions 0 to 1, 2 to 5
        // and 6 to 9, so no product is repeated. With fewer than seven products the last list is
        // empty.
        yield return ("UI/Rows/Package/PackageshopProductListItem", [.. products.Take(2).Select(static row =>
            new PackageshopProductListItem.PackageshopProductListItemData { RewardListItemData = UIUtils.GetRewardData(row) })]);
        yield return ("UI/Rows/Package/PackageshopProductInfoListItem", [.. products.Skip(2).Take(4).Select(static row =>
            new PackageshopProductInfoListItem.PackageshopProductInfoListItemData { RewardListItemData = UIUtils.GetRewardData(row) })]);
        yield return ("UI/Rows/Package/PackageshopTriggerProductInfoListItem", [.. products.Skip(6).Take(4).Select(static row =>
            new PackageshopTriggerProductInfoListItem.PackageshopTriggerProductInfoListItemData { RewardListItemData = UIUtils.GetRewardData(row) })]);
        // Only packages priced in cash qualify, and the row gets just the shop id, so it has to
        // find the rest by itself.
        yield return ("UI/Rows/Package/PackageshopOnestoreIapListItem", [.. packages.Where(static row => row.PriceType == PriceType.Cash).Take(2).Select(static row =>
            new PackageshopOnestoreIapListItem.PackageshopOnestoreIapListItemData { ShopId = row.Id })]);
    }

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> News()
    {
        // The second title holds a backslash and an n, not a line break, so turning it into one is
        // left to whatever shows the row. That notice is also the one marked as read.
        yield return ("UI/Rows/Notice/NoticeInfoListItem",
        [
            new NoticeInfoListItem.NoticeInfoListItemData { IsActive = true, Title = "Maintenance on Tuesday night", Date = "2026.12.23" },
            new NoticeInfoListItem.NoticeInfoListItemData { IsActive = true, Read = true, Title = "Letters were late.\\nSorry!", Date = "2026.12.15" },
        ]);
        yield return ("UI/Rows/Notice/NoticeSystemInfoListItem", [new NoticeSystemInfoListItem.InfoListItemData { IsActive = true, Title = "What is new in version 1.4", Date = "2026.12.18" }]);
        yield return ("UI/Rows/Notice/NoticeEventInfoListItem",
            [new NoticeEventInfoListItem.InfoListItemData { IsActive = true, Title = "The moths are marching again", Date = "2026.12.24" }]);
    }

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> Leagues()
    {
        // Reverse puts the highest enum value first. Both the number of currencies and their
        // amount grow with the league's value: 1 gives up to 4 at 200 each, 2 up to 6 at 400,
        // limited by the size of the currency table. Bronze has null in place of a list, to cover
        // a league without rewards.
        yield return ("UI/Rows/League/LeagueRewardListItem", [.. Enum.GetValues<LeagueType>().Reverse().Select(static league => new LeagueRewardListItem.LeagueRewardListItemData
        {
            LeagueType = league,
            IsMine = league == LeagueType.GOLD,
            RewardListItemDatas = league == LeagueType.BRONZE ? null : [.. Tables.CurrencyRepository.GetValues().Take(2 + ((int)league * 2)).Select(row => Reward(Kind.Currency, row.Id, 200 * (int)league))],
        })]);
        yield return ("UI/Rows/Chat/LocalChannelCodeListItem",
            [.. Enum.GetValues<LocalChannelCode>().Take(3).Select(static code => new LocalChannelCodeListItem.LocalChannelCodeListItemData { Code = code, ServerName = UIUtils.GetLocalChannelCodeString(code) })]);
        // Channel numbers are 8, 9 and 10, so both one and two digits appear, and Status takes 0,
        // 1 and 2 in turn.
        yield return ("UI/Rows/Chat/LocalChannelListItem",
            [.. Enumerable.Range(0, 3).Select(static i => new LocalChannelListItem.LocalChannelListItemData { ChannelNumber = i + 8, Status = i })]);
    }
}
