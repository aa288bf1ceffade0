/*
 * Makes sample rows for guild lists, members, the guild raid and guild rankings, each list paired
 * with the UI path it belongs to. The iterators do their work only while they are being read, one
 * pair at a time. Member, Entry, Seasons and MarkId turn a small place number into varied but
 * repeatable values, so one place gives the same name and thumbnail wherever it is used. GuildRaid
 * differs from the other iterators in that it also writes to the running game's guild data.
 */
using Game.Shell;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Guilds;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;
using QvApiModels.Guild.Raid;
using QvApiModels.Guild.Ranking;
using QvApiModels.League;

namespace Showings.Interface;

/// <content>Guilds, their members and their raid.</content>
public static partial class RowExamples
{
    /// <summary>
    /// Indexed by place throughout the guild and guild war rows, so places stop at 4. Shortening
    /// the list would make Member(3) or Fighter(4, 0) throw; a longer one adds scores to the second
    /// raid day, which uses all the names.
    /// </summary>
    private static readonly string[] Players = ["Marigold", "Barley22", "Captain Juno", "Saltbeard of Cod", "Anvil Andy"];

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> Guilds()
    {
        yield return ("UI/Rows/Guild/GuildListItem",
        [
            new GuildListItem.GuildListItemData(new Guild { Name = "Lantern Lodge", MarkId = MarkId(3), MemberCount = 12, RankRewardDataId = Tables.GuildRankRewardRepository.GetValues()[0].Id }, 0),
            new GuildListItem.GuildListItemData(new Guild { Name = "Crown and Crumbs", MarkId = MarkId(5), MemberCount = 20, BattlePower = 4000, JoinType = GuildJoinType.GRANT }, 1),
        ]);
        yield return ("UI/Rows/Guild/GuildMarkListItem", [.. Enumerable.Range(0, 4).Select(static i =>
            new GuildMarkListItem.GuildMarkListItemData { ImgName = Tables.GuildMarkRepository.GetValues()[i].GuildMarkResource, IsSelect = i == 1 })]);
        yield return ("UI/Rows/Guild/GuildMemberListItemLarge", [.. Enumerable.Range(0, 4).Select(static i => new GuildMemberListItemLarge.GuildMemberListItemLargeData(Member(i), i))]);
    }

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> GuildDays()
    {
        yield return ("UI/Rows/Guild/GuildMemberListItemManagement", [new GuildMemberListItemManagement.GuildMemberListItemManagementData(Member(1), 1, 0)]);
        yield return ("UI/Rows/Guild/GuildMemberListItemJoining",
            [new GuildMemberListItemJoining.GuildMemberListItemJoiningData(new ListGuildUserJoining { Nickname = Players[3], Level = 21, BattlePower = 4120, ThumbnailMetaId = 2003, FrameMetaId = 4, SeasonRecordList = Seasons(3) }, 0)]);
        // The first day is left without scores and the second has one for each player, rising from
        // 900 to 4500.
        yield return ("UI/Rows/Guild/GuildRaidParticipateListItem",
        [
            new GuildRaidParticipateListItem.GuildRaidParticipateListItemData { Day = 1 },
            new GuildRaidParticipateListItem.GuildRaidParticipateListItemData { Day = 2, ParticipateScoreDatas = [.. Players.Select(static (name, i) => new GuildRaidParticipateScore.ParticipateScoreData(name, 900 * (i + 1)))] },
        ]);
        // The four blocks step through the states: the first is reached and completed, the second
        // only reached, the others neither. LastReachedIndex must stay in step with Reached, so i
        // < 2 goes with 1. Just the fourth row is marked Last, so a table with fewer rows would
        // show none.
        yield return ("UI/Rows/Guild/GuildAttendencePerBlockRewardListItem", [.. Tables.GuildAttendanceRepository.GetValues().Take(4).Select(static (row, i) =>
            new GuildAttendencePerBlockRewardListItem.GuildAttendencePerBlockRewardListItemData
            {
                Index = i,
                BlockCount = row.BlockCount,
                RewardData = UIUtils.GetMainRewardItemData(row.RewardId, 0),
                Reached = i < 2,
                Completed = i == 0,
                LastReachedIndex = 1,
                Position = i == 3 ? GuildAttendencePerBlockRewardListItem.IndexPosition.Last : GuildAttendencePerBlockRewardListItem.IndexPosition.Middle,
            })]);
    }

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> GuildRaid()
    {
        var levels = Tables.GuildRaidRewardGroupRepository.GetValues();
        // Runs when the sequence is first advanced and replaces the raid response in the shared
        // GameService, so that instance must exist by then. It comes before the rows are built, so
        // anything that looks up raid health there finds 62 of 100, and the value stays after the
        // iterator ends.
        GameService.Instance.DataManager.Guild.SetRaidResponse(new RaidResponse { Raid = new Raid { CurrentHp = 62, MaxHp = 100 } });
        int boss = Tables.GuildRaidBossRepository.GetValues()[0].MonsterId;
        // The third row is the flagged one, and the level handed to all four is one below that
        // row's own. The table needs at least three levels, as levels[2] is read whatever Take
        // returns.
        yield return ("UI/Rows/Guild/GuildRaidRewardListItem", [.. levels.Take(4).Select((row, i) => new GuildRaidRewardListItem.RewardListItemData(row, i == 2, i, levels[2].Level - 1, boss))]);
        yield return ("UI/Rows/Guild/GuildRaidResultRewardListItem", [new GuildRaidResultRewardListItem.ResultRewardListItemData { Level = 3 }]);
        yield return ("UI/Rows/Guild/GuildRaidTopAttackerListItem", [.. Enumerable.Range(0, 3).Select(static i =>
            new GuildRaidTopAttackerListItem.TopAttackerListItemData { Name = Players[i], Rank = i + 1, Score = 40000 / (i + 1) })]);
        // Entry scores 12000, 6000, 4000 and 3000 here, so the 12000 passed beside it equals the
        // top score.
        yield return ("UI/Rows/Guild/GuildRaidContributionListItem", [.. Enumerable.Range(0, 4).Select(static i => new GuildRaidContributionListItem.ContributionListItemData(Entry(i), 12000, i))]);
    }

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> GuildRanks()
    {
        var rows = Tables.GuildRankRewardRepository.GetValues();
        // Order runs 1, 2, 3, then jumps to 7 and ends at 0, to cover places outside the top three
        // and a guild with order zero. The rows are indexed directly, so the table needs five of
        // them; Take(6) further down accepts fewer.
        GuildRank[] guilds =
        [
            .. Enumerable.Range(0, 5).Select(i => new GuildRank { Order = i switch { 3 => 7, 4 => 0, _ => i + 1 }, GuildName = i == 2 ? "Crown and Crumbs" : "Lantern Lodge", GuildMarkId = MarkId(i), GuildPoint = 900 - i, RewardDataId = rows[i].Id }),
        ];
        yield return ("UI/Rows/Guild/GuildRankListItem", [.. guilds.Select(static (guild, i) => new GuildRankListItem.ItemData(guild, i == 3, i))]);
        yield return ("UI/Rows/Guild/GuildRankRewardListItem", [.. rows.Take(6).Select((row, i) => new GuildRankRewardListItem.ItemData(row, i == 4 ? guilds[3] : null, i))]);
    }

    /// <summary>
    /// Takes a position in the mark table, not an id, and throws when the position is past the end.
    /// The highest one asked for is 5, so six marks are needed.
    /// </summary>
    internal static int MarkId(int place) => Tables.GuildMarkRepository.GetValues()[place].Id;

    /// <summary>
    /// Values fall as the place rises: level 63, 54, 45 and so on, and power 12480, 6240, 4160.
    /// Math.Min holds the grade at 2 from the third member on, and the last logout moves back 13
    /// hours per place, so place 2 left 26 hours ago.
    /// </summary>
    internal static ListGuildUserMember Member(int place) => new()
    {
        UserId = place + 1,
        Nickname = Players[place],
        Level = 63 - (place * 9),
        Grade = (GuildUserGrade)Math.Min(place, 2),
        BattlePower = 12480 / (place + 1),
        ThumbnailMetaId = 1009 + place,
        FrameMetaId = place + 2,
        LastLogout = Game.Services.Util.GetCurrentTimeStampMilliseconds() - (place * 13 * 3_600_000L),
        SeasonRecordList = Seasons(place),
    };

    /// <summary>
    /// The remainder keeps the count between 0 and 2: places 0 to 4 give 2, 1, 0, 2 and 1 records,
    /// so the case without any is covered too. Types go up from GOLD, one value per record.
    /// </summary>
    internal static List<SeasonRecord> Seasons(int place) =>
        [.. Enumerable.Range(0, 2 - (place % 3)).Select(i => new SeasonRecord { RecordType = SeasonRecordType.GOLD + i, RecordCount = place + 1 })];

    /// <summary>
    /// Order starts at 1 while place starts at 0. Scores use whole division of 12000, which comes
    /// out even for places 0 to 4: 12000, 6000, 4000, 3000, 2400.
    /// </summary>
    private static Rank Entry(int place) => new()
    {
        UserId = place + 1,
        Order = place + 1,
        Score = 12000 / (place + 1),
        NickName = Players[place],
        UserLevel = 63 - (place * 9),
        ThumbnailId = 1009 + place,
        FrameMetaId = place + 2,
    };
}
