/*
 * Yields sample rows for the advent lists, as pairs of a layout path and the data for its items.
 * Rows come from the game's tables where there are any, and the place in the list decides the
 * state, so that one short list shows several looks. Both methods are iterators: the tables are
 * read as the pairs are enumerated.
 */
using Game.Ui.Rows;
using Game.Ui.Rows.Advents;
using QvApiModels.Advent;

namespace Showings.Interface;

/// <content>The seasons' parades.</content>
public static partial class RowExamples
{
    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> AdventRanking()
    {
        // The first four are ranked, with 1,834,500 divided by the place: 1,834,500, 917,250,
        // 611,500 and 458,625. The fifth is the player's own row, with order and points at 0, as
        // for someone without a rank. The third has no guild, though a guild name is filled in.
        yield return ("UI/Rows/Advent/AdventChallengerRankListItem",
        [
            .. Enumerable.Range(0, 5).Select(static i => new AdventChallengerRankListItem.ItemData(
                new AdventRankingList
                {
                    RankingOrder = i < 4 ? i + 1 : 0, Point = i < 4 ? 1_834_500 / (i + 1) : 0, Level = 88 - i, NickName = "MargravineOfMoths", ThumbnailMetaId = 1002 + i, FrameMetaId = i + 1,
                    HasGuild = i != 2, GuildName = "Lantern Lodge", GuildMarkId = i + 1,
                },
                i) { IsMine = i == 4 }),
        ]);
        yield return ("UI/Rows/Advent/AdventChallengerRewardListItem",
            [.. Tables.AdventChallengerRewardRepository.GetValues().Take(5).Select(static (row, i) => new AdventChallengerRewardListItem.ItemData(row, i == 4, i))]);
        // The second tier's id goes to both rows, so one row matches it and the other does not.
        // The table needs at least two tiers.
        var tiers = Tables.AdventTierRewardRepository.GetValues();
        yield return ("UI/Rows/Advent/AdventTierRewardListItem", [.. tiers.Take(2).Select(row => new AdventTierRewardListItem.ItemData(row, tiers[1].Id))]);
        yield return ("UI/Rows/Advent/AdventUserDeckListItem",
        [
            new AdventUserDeckListItem.ItemData(
                new AdventRankingDeck { BattlePower = 184_220, HelperId = 1, Heroes = [.. Tables.UnitRepository.GetValues().Take(4).Select(static row => new AdventRankingHero { UnitMetaId = row.Id, Level = 60 })] }, 0),
        ]);
    }

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> AdventLobby()
    {
        yield return ("UI/Rows/Advent/AdventOperationListItem", [.. Tables.AdventOperationRepository.GetValues().Take(3).Select(static (row, i) => new AdventOperationListItem.ItemData(row.Id, i))]);
        // The numbers passed are 0, 1 and 99, so the third row stands for a product bought many
        // times.
        yield return ("UI/Rows/Advent/AdventShopListItem", [.. Tables.AdventShopProductRepository.GetValues().Take(3).Select(static (row, i) => new AdventShopListItem.ItemData(row, i == 2 ? 99 : i, i))]);
        // The end lies 300,000,000 milliseconds ahead, about three and a half days, counted from
        // the enumeration.
        yield return ("UI/Rows/Advent/AdventSelectListItem", [.. Tables.AdventLobbyRepository.GetValues().Select(static row => new AdventSelectListItem.ItemData(row, Game.Services.Util.GetCurrentTimeStampMilliseconds() + 300_000_000))]);
        // The points are the place times the row's own goal: none for the first, exactly the goal
        // for the second and twice the goal for the third, which alone gets true for the flag.
        yield return ("UI/Rows/Advent/AdventAccrueRewardListItem", [.. Tables.AdventPointRewardRepository.GetValues().Take(3).Select(static (row, i) => new AdventAccrueRewardListItem.ItemData(row, i * row.AccumulatePoint, i == 2, i))]);
    }
}
