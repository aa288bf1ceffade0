/*
 * Makes sample data for the guild war and duel rows, as pairs of a UI path and the rows to show
 * there. GuildWar and GuildWarRecords are iterators, so a pair and its rows are built only when
 * the caller moves on to it. Lane and Fighter shape the battlefield rows; names, marks and rank
 * entries come from Players, MarkId and Entry, shared across the class.
 */
using Game.Ui.Rows;
using Game.Ui.Rows.Guilds;
using QvApiModels.Guild.Duel;
using QvApiModels.Guild.War;
using QvApiModels.Hero;
using QvMetaTable.Tables;

namespace Showings.Interface;

/// <content>The guild's wars and duels.</content>
public static partial class RowExamples
{
    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> GuildWar()
    {
        yield return ("UI/Rows/Guild/GuildWarBattleFieldListItem", [.. Enumerable.Range(0, 3).Select(Lane)]);
        yield return ("UI/Rows/Guild/GuildDuelListItem",
        [
            new GuildDuelListItem.ItemData(new GuildDuelUser
            {
                NickName = Players[0],
                ThumbnailMetaId = 1009,
                FrameMetaId = 3,
                BattlePower = 12480,
                CostumedHeroes = [.. Enumerable.Range(0, 4).Select(static i => new HeroInventoryUnitWithCostume { UnitMetaId = 1001 + i, Level = 60 - i })],
            }),
        ]);
    }

    private static IEnumerable<(string, IReadOnlyList<ListItem.ListItemData>)> GuildWarRecords()
    {
        // The player's guild keeps 412 points while the opponent goes from 388 to 388 + 90 = 478,
        // so the scores agree with Victory in both rows.
        yield return ("UI/Rows/Guild/GuildWarRecordListItem", [.. Enumerable.Range(0, 2).Select(static i => new GuildWarRecordListItem.ItemData(
            new WarRecordList
            {
                Victory = i == 0,
                PlayerWarGuildInfo = new WarGuildInfo { GuildName = "Lantern Lodge", MarkMetaId = MarkId(3), VictoryPoints = 412 },
                OpponentWarGuildInfo = new WarGuildInfo { GuildName = "Crown and Crumbs", MarkMetaId = MarkId(5), VictoryPoints = 388 + (i * 90) },
            },
            i))]);
        yield return ("UI/Rows/Guild/GuildWarParticipationListItem", [.. Enumerable.Range(0, 2).Select(static i => new GuildWarParticipationListItem.ItemData(
            new WarParticipationRecord { IsPlayerGuild = i == 0, PlayerGuildMemberNickname = Players[3], OpponentGuildMemberNickname = Players[1], Point = 24 }, i))]);
        // Counts from 2, so i is 2 and 3: 1f / i gives 0.5 and about 0.33, with no division by
        // zero.
        yield return ("UI/Rows/Guild/GuildWarResultListItem", [.. Enumerable.Range(2, 2).Select(static i => new GuildWarResultListItem.ItemData(i == 3, Entry(i), 1f / i, i))]);
        yield return ("UI/Rows/Guild/GuildWarVictoryPointsRankListItem",
            [new GuildWarVictoryPointsRankListItem.ItemData(Entry(1), 0), new GuildWarVictoryPointsRankListItem.ItemData(Fighter(4, 0), 1)]);
        yield return ("UI/Rows/Guild/GuildWarRewardInfoListItem",
            [.. Tables.GuildWarRewardRepository.GetValues().Take(3).Select(static (row, i) => new GuildWarRewardInfoListItem.ItemData(i == 1, i == 1, true, i == 1 ? Entry(3) : null, row, i))]);
    }

    /// <summary>
    /// Position alternates 0, 1, 0 down the three lanes. The last lane has no opponent, and that
    /// null branch also keeps 1 - place from reaching Fighter as -1.
    /// </summary>
    private static GuildWarBattleFieldListItem.ItemData Lane(int place) => new()
    {
        BgType = GuildWarBgType.Day,
        Position = (GuildWarBattleFieldListItem.Position)(place % 2),
        IsBgGradationTop = place == 0,
        IsBgGradationBottom = place == 2,
        PlayerTeamData = new GuildWarMemberState.MemberStateData(Fighter(place, place), true, place),
        OpponentTeamData = place == 2 ? null : new GuildWarMemberState.MemberStateData(Fighter(place + 2, 1 - place), false, place),
    };

    /// <summary>
    /// A higher taken leaves the team weaker, hero by hero: 0 keeps all five at 100, 1 gives 100,
    /// 60, 20, 0, 0 and 2 gives 100, 20, 0, 0, 0, with Math.Max stopping at zero. The place must be
    /// 0 to 4, as it indexes Players.
    /// </summary>
    private static WarMemberState Fighter(int place, int taken) => new()
    {
        UserId = place + 1,
        NickName = Players[place],
        MemberState = (MemberState)(place + 1),
        Power = 12480 / (place + 1),
        EliminateCount = taken,
        DefenceCount = 2,
        ThumbnailMetaId = 1009 + place,
        FrameMetaId = place + 2,
        Heroes = [.. Enumerable.Range(0, 5).Select(i => new WarMemberStateUnit { UnitMetaId = 1001 + i + place, MaxHp = 100, CurrentHp = Math.Max(0, 100 - (i * taken * 40)) })],
    };
}
