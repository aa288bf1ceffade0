/*
 * Yields sample rows for the event lists: goals, missions, attendance days, the season pass, the
 * stall and the rankings. Each method pairs a layout path with items made from table rows, and the
 * place in the list decides how far each has come. Mission and Goal hold that rule for the rows
 * with progress. The methods are iterators, so tables are read, and the player's costumes changed,
 * as the pairs are enumerated.
 */
using Game.Shell;
using Game.Ui.Rows;
using Game.Ui.Rows.Events;
using QvApiModels.Event;
using QvApiModels.Mission.MiniGame;
using QvMetaTable.Defines;
using static Game.Ui.Rows.Events.EventRewardListItemBase;
using static Game.Ui.Rows.Events.EventSeasonpassRewardListItem;

namespace Showings.Interface;

/// <content>Events: what is to be done, the days on which one comes, and what there is for it.</content>
public static partial class RowExamples
{
    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> EventGoals()
    {
        // The two lists take different rows, 0 to 2 and 3 to 5. The league tiers get a goal of 1
        // in place of the row's own value, so they are either reached or not.
        var missions = Tables.EventPartMissionRepository.GetValues();
        yield return ("UI/Rows/Event/EventRewardListItem", [.. missions.Take(3).Select(static (row, i) => Goal(i, row.Id, EventType.Achievement, row.RewardId, row.StrDesc, row.QuestObjectValue))]);
        yield return ("UI/Rows/Event/EventLeagueWarTierListItem", [.. missions.Skip(3).Take(3).Select(static (row, i) => Goal(i, row.Id, EventType.LeagueWarTier, row.RewardId, row.StrDesc, 1))]);
    }

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> EventMissions()
    {
        // Five rows from the fifth on. Mission makes the first collected, the second ready and the
        // rest a third of the way; the fifth also gets true for the last flag.
        var missions = Tables.EventPartMissionRepository.GetValues();
        yield return ("UI/Rows/Event/EventPartMissionListItem",
            [.. missions.Skip(4).Take(5).Select(static (row, i) => new EventPartMissionListItem.EventListItemData(i, row, Mission(i, row.QuestObjectValue), i == 4))]);
        // Takes the last three rows that have sub data, in table order; the place is counted anew
        // from 0, so the first of them is the collected one.
        yield return ("UI/Rows/Event/EventPartMissionTalkListItem",
            [.. missions.Where(static row => row.SubDataId != 0).TakeLast(3).Select(static (row, i) => new EventPartMissionTalkListItem.EventListItemData(i, row, Mission(i, row.QuestObjectValue)))]);
    }

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> EventDays()
    {
        // With a goal of 1, the integer division in Mission gives 1 / 3 = 0, so the days after the
        // second have no progress at all.
        var days = Tables.EventWeeklyAttendanceRepository.GetValues();
        yield return ("UI/Rows/Event/EventWeeklyAttendanceListItem",
            [.. days.Take(4).Select(static (row, i) => new EventWeeklyAttendanceListItem.EventListItemData(i, row, Mission(i, 1), 2))]);
        yield return ("UI/Rows/Event/EventWeeklyAttendanceStoryListItem",
            [.. days.Where(static row => row.StoryGroupId != 0).Take(4).Select(static (row, i) => new EventWeeklyAttendanceStoryListItem.ItemData(i, row, Mission(i, 1), 0))]);
        // Sorted by the reward's id, highest first. A day whose reward is not found gives null,
        // which sorts last, so the four shown have a reward if enough days do.
        yield return ("UI/Rows/Event/EventPaymentAttendanceListItem",
            [.. days.OrderByDescending(static row => Tables.RewardRepository.Get(row.RewardId)?.Id).Take(4).Select(static (row, i) => new EventPaymentAttendanceListItem.ItemData(i, row, Mission(i, 1), 2))]);
        yield return ("UI/Rows/Event/EventMonthlyAttendanceRewardInfoListItem",
            [.. Tables.EventMonthlyAttendanceRewardRepository.GetValues().Skip(4).Take(4).Select(static (row, i) => new EventMonthlyAttendanceRewardInfoListItem.ItemData(row.Id, i))]);
    }

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> EventPass()
    {
        // The first two steps and the last one are shown, one for each state. The table must not
        // be empty, as the last step is taken by index. The costume is added to the shared hero
        // data during enumeration, and again if the rows are enumerated anew.
        var steps = Tables.EventSeasonPassRewardRepository.GetValues();
        RewardState[] states = [RewardState.Done, RewardState.Possible, RewardState.None];
        // The clothes of the last step are owned already.
        GameService.Instance.DataManager.Hero.AddCostumeData(10201, 10201, heroSlotId: 0, isNew: false);
        // The place picks the state, used for both rewards of a step: done, possible, none. The
        // last step alone gets false and then true for the two flags.
        yield return ("UI/Rows/Event/EventSeasonpassRewardListItem", [.. steps.Take(2).Append(steps[^1]).Select((row, i) => new ItemData(i, states[i], states[i], row, i != 2, i == 2))]);
        yield return ("UI/Rows/Event/EventSeasonpassMissionListItem",
            [.. Tables.EventSeasonPassRepository.GetValues().Take(3).Select(static (row, i) => new EventSeasonpassMissionListItem.EventListItemData(i, row, Mission(i, row.QuestObjectValue), true))]);
    }

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> EventStall()
    {
        // The third product is given its own maximum as the number traded, so it shows the limit
        // reached; the others start from 0.
        yield return ("UI/Rows/Event/EventTradeShopListItem",
            [.. Tables.EventTradeShopRepository.GetValues().Take(6).Select(static (row, i) => new EventTradeShopListItem.ItemData(row, i == 2 ? row.TradeMaxAmount : 0, i))]);
        var events = Tables.EventRepository.GetValues();
        // One state to a tab: the first is selected, the second has a badge, the third is new. A
        // missing banner image becomes an empty string, so the item never holds null.
        yield return ("UI/Rows/Event/EventTabListItem", [.. events.Take(3).Select(static (row, i) =>
            new EventTabListItem.EventTabListItemData { MetaId = row.Id, IsSelect = i == 0, IsBadge = i == 1, IsNew = i == 2, TabBannerImage = row.TabBannerImage ?? "" })]);
        yield return ("UI/Rows/Event/EventBannerButtonListItem", [.. events.Take(4).Select(static (row, i) => new EventBannerButtonListItem.ItemData(i, row.Id))]);
    }

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> EventRanks()
    {
        // The scores are 48,200 divided by the place, rounded down: 48,200, 24,100, 16,066 and
        // 12,050. The fifth player has order and score 0, as one who is not ranked. Levels fall by
        // 9 from 63, and the third player has no guild.
        yield return ("UI/Rows/Event/EventFindWayRankListItem", [.. Players.Select(static (name, i) => new EventFindWayRankListItem.ItemData(
            new MiniGameRankList
            {
                RankOrder = i == 4 ? 0 : i + 1,
                Score = i == 4 ? 0 : 48_200 / (i + 1),
                Level = 63 - (9 * i),
                NickName = name,
                ThumbnailMetaId = 1009 + i,
                FrameMetaId = i + 2,
                HasGuild = i != 2,
                GuildName = "Crown and Crumbs",
                GuildMarkId = MarkId(i),
            },
            i))]);
        yield return ("UI/Rows/Event/FindWayRankRewardListItem",
            [.. Tables.EventMiniGameRankingRewardRepository.GetValues().Take(6).Select(static (row, i) => new FindWayRankRewardListItem.ItemData(row, i == 3, i))]);
    }

    /// <summary>The first was collected, the second can be, the others are under way.</summary>
    private static EventMission Mission(int place, int goal) => new() { QuestGoal = goal, QuestScore = place < 2 ? goal : goal / 3, Rewarded = place == 0 };

    /// <summary>
    /// Follows the places of Mission, but without partial progress: the first two have the full
    /// goal, later ones 0, and the first alone is marked as collected. With a goal of 1 the scores
    /// are 1, 1 and 0.
    /// </summary>
    private static EventViewItemDataBase Goal(int index, int id, EventType type, int rewardId, string? text, int goal)
    {
        var data = new EventViewItemDataBase();
        data.Initialize(index, id, type, QuestObject.None, 0, goal, index < 2 ? goal : 0, rewardId, index == 0, text);
        return data;
    }
}
