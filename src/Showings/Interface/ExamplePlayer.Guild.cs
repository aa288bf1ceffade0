/*
 * Puts the player into a guild and fills the guild manager with its members, raid, war and
 * ranking. FillGuild reads the guild once and repeats its name, notice and mark in the player's
 * own record and in the ranking, so that the screens agree. The members and the join requests come
 * from GuildUsers, partly through RowExamples.
 */
using Game.Shell;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;
using QvApiModels.Guild.Raid;
using QvApiModels.Guild.Ranking;
using QvApiModels.Guild.War;

namespace Showings.Interface;

/// <content>A guild of five, with something to do today.</content>
internal static partial class ExamplePlayer
{
    /// <summary>
    /// Shared by the guild, its users, the ranking and the duel response, which must all name the
    /// same guild.
    /// </summary>
    private const long GuildId = 7;

    /// <summary>
    /// Builds a new object at each read, so a change to one result does not reach the next.
    /// </summary>
    internal static Guild Guild => new()
    {
        GuildId = GuildId,
        Name = "Lantern Lodge",
        Intro = "We light up, we fight on, and there is always tea. New <b>lamplighters</b> welcome!",
        Notice = "Boss fight ends tomorrow at eight: please use up your passes! And welcome to Saltbeard and FlukeFan, who joined us this week. Tea is in the pot.\n\nWar decks: put your second best five on the wall and keep the best for attacking. Thank you, all of you!",
        MarkId = RowExamples.MarkId(14),
        BattlePower = 4000,
        Language = 1,
        RankRewardDataId = 5,
    };

    /// <summary>
    /// Five members and three requests. The request count must not exceed the three nicknames,
    /// which are picked by place. Request levels run 36, 35, 34 and power 6980, 6080, 5180.
    /// </summary>
    internal static GuildUsers GuildUsers => new()
    {
        GuildId = GuildId,
        Members = [.. Enumerable.Range(0, 5).Select(RowExamples.Member)],
        Joinings = [.. Enumerable.Range(0, 3).Select(static place => new ListGuildUserJoining { JoinId = place, UserId = 50 + place, Nickname = new[] { "NightOwl", "Pancakes", "TickTock" }[place], Level = 36 - place, BattlePower = 6980 - (place * 900), ThumbnailMetaId = 1005 + place, FrameMetaId = place + 2, SeasonRecordList = RowExamples.Seasons(place) })],
    };

    /// <summary>
    /// Makes the player a MANAGER of the guild, with a raid open at boss level 12 and a war in
    /// progress that allows two attacks.
    /// </summary>
    internal static void FillGuild(GameService game)
    {
        var (data, guild) = (game.DataManager.Guild, Guild);
        data.SetGuildResponse(new GetGuildResponse
        {
            Guild = guild,
            Users = GuildUsers,
            GuildAndUser = new GuildAndUser { State = GuilAndUserState.InGuild, GuildId = GuildId, GuildName = guild.Name, GuildNotice = guild.Notice, MarkId = guild.MarkId, GuildUserGrade = GuildUserGrade.MANAGER },
        });
        data.SetCurrentRaid(new Raid { State = RaidState.Open, RaidBossLevel = 12 });
        data.SetWarLobbyResponse(new GuildWarLobby { WarState = WarState.DuringWar, IsParticipant = true, AttackMaxCount = 2 });
        // The three point values add up to the guild's 438: 226 + 164 + 48. In the list, orders
        // run from 1 to 5 and then jump to 11, 13 and 15, while points drop by 150 a row. Reward
        // ids are 1, 2, 3, 4, 4 and then 5. Index 6 carries the player's guild id and must stay at
        // the guild's own name.
        data.GuildRank = new RankResponse
        {
            Settled = true,
            GuildBattlePowerPoint = 226,
            GuildWarPoint = 164,
            GuildRaidPoint = 48,
            PlayerGuild = new GuildRank { Order = 12, PrevOrder = 14, GuildId = GuildId, GuildName = guild.Name, GuildMarkId = guild.MarkId, GuildPoint = 438, RewardDataId = 5 },
            GuildRanks = [.. new[] { "CrownAndCrumpet", "MoonlightBakers", "BoltAndSons", "TeaAndThunder", "KiteKeepers", "CloverClub", guild.Name, "PuddleJumpers" }.Select(static (name, i) => new GuildRank
            {
                Order = i < 5 ? i + 1 : (i * 2) + 1,
                GuildId = i == 6 ? GuildId : 100 + i,
                GuildName = name,
                GuildMarkId = RowExamples.MarkId(i + 2),
                GuildPoint = 1472 - (i * 150),
                RewardDataId = i < 3 ? i + 1 : i < 5 ? 4 : 5,
            })],
        };
    }
}
