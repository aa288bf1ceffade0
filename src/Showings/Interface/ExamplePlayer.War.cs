/*
 * Makes up a guild war in any state, along with its battlefield, log, rankings, past record and
 * result, and an opponent for a duel. FillWar is the only one that writes to the guild manager
 * itself; WarResult calls it and builds on the field it returns. The other members only build a
 * new answer at each read. Member and Fighter make the people and their heroes from a place
 * number, so equal places give equal line-ups.
 */
using Game.Services;
using Game.Shell;
using QvApiModels.Guild;
using QvApiModels.Guild.Duel;
using QvApiModels.Guild.War;

namespace Showings.Interface;

/// <content>A war between two guilds, and somebody to duel.</content>
internal static partial class ExamplePlayer
{
    /// <summary>Heroes of all colours.</summary>
    private static readonly int[] Defenders = [1003, 1005, 1012, 1011, 1020, 1009, 1002, 1001, 1024, 1017];

    /// <summary>
    /// The five heroes are the first five of Defenders at full health, with levels from 48 down to
    /// 44.
    /// </summary>
    internal static GuildDuelUser Duelist => new()
    {
        UserId = 2,
        NickName = "Barley22",
        ThumbnailMetaId = 1024,
        FrameMetaId = 5,
        TitleMetaId = 2,
        BattlePower = 9315,
        CostumedHeroes = [.. Enumerable.Range(0, 5).Select(static place => Fighter(0, place, 1))],
    };

    /// <summary>What the server would say of a war.</summary>
    internal static WarBattleFieldResponse FillWar(WarState state, bool isParticipant = true, int minutesLeft = 31 * 60)
    {
        var guild = GameService.Instance.DataManager.Guild;
        long now = Util.GetCurrentTimeStampMilliseconds();
        // Only in these three states does the war response name the two guilds; in any other both
        // are null. The battlefield below names them regardless.
        bool isKnown = state is WarState.Waiting or WarState.DuringWar or WarState.EndWar;
        var home = new WarGuildInfo { GuildId = GuildId, GuildName = "Lantern Lodge", MarkMetaId = RowExamples.MarkId(14), VictoryPoints = 412, AttackCount = 16, AttackMaxCount = 28 };
        var away = new WarGuildInfo { GuildId = 102, GuildName = "MoonlightBakers", MarkMetaId = RowExamples.MarkId(16), VictoryPoints = 388, AttackCount = 19, AttackMaxCount = 28 };
        // The war lasts 40 hours and is placed by its end: with the default 31 hours left it began
        // 9 hours ago.
        guild.SetWarResponse(new WarResponse
        {
            WarState = state,
            StartTime = now + (minutesLeft * 60_000L) - (40 * HourMs),
            EndTime = now + (minutesLeft * 60_000L),
            PlayerWarGuildInfo = isKnown ? home : null,
            OpponentWarGuildInfo = isKnown ? away : null,
            PlayerVictory = true,
            IsParticipant = isParticipant,
        });
        // The end time is read back from the guild manager, so the war response must be set first.
        // Guild members take places 0 to 5 and opponents 10 to 14, which keeps their user ids
        // apart. The third argument is the number of eliminations: one for the second guild
        // member, two for Crumbsworth and one for SugarPaws.
        var field = new WarBattleFieldResponse
        {
            EndTime = guild.WarResponse!.EndTime,
            PlayerWarGuildInfo = home,
            OpponentWarGuildInfo = away,
            AttackCount = 1,
            AttackMaxCount = 2,
            PlayerMemberStates = [.. Enumerable.Range(0, 6).Select(static place => Member(Attackers[place], place, place == 1 ? 1 : 0))],
            OpponentMemberStates = [.. new[] { "Crumbsworth", "MissMuffin", "OwlPost", "SugarPaws", "PuddingPete" }.Select(static (name, place) => Member(name, place + 10, place is 0 or 3 ? 2 - (place / 3) : 0))],
            WarVictoryPointsRecords =
            [
                new WarVictoryPointsRecord { IsPlayerGuild = true, VictoryPoints = 24, PlayerMemberName = "Barley22", OpponentMemberName = "MissMuffin" },
                new WarVictoryPointsRecord { VictoryPoints = 11, PlayerMemberName = "Captain Juno", OpponentMemberName = "SugarPaws" },
                new WarVictoryPointsRecord { IsPlayerGuild = true, VictoryPoints = 41, PlayerMemberName = "Marigold", OpponentMemberName = "Crumbsworth" },
            ],
        };
        guild.SetWarBattleFieldResponse(field);
        return field;
    }

    /// <summary>
    /// The same test on i decides the victory and the foe's points, so the two must change
    /// together. The first war is won by 868 to 790, the second lost by 905 to 1620. The totals of
    /// 14 and 9 are set by hand and aren't counted from the seven wars listed.
    /// </summary>
    internal static WarRecord WarRecord => new()
    {
        MarkMetaId = RowExamples.MarkId(14),
        GuildName = "Lantern Lodge",
        VictoryCount = 14,
        DefeatCount = 9,
        WarRecordList = [.. new[] { "MoonlightBakers", "CrownAndCrumpet", "TeaAndThunder", "KiteKeepers", "BoltAndSons", "WarmSocks", "PuddleJumpers" }.Select(static (foe, i) => new WarRecordList
        {
            Victory = i % 3 != 1,
            PlayerWarGuildInfo = new WarGuildInfo { GuildName = "Lantern Lodge", MarkMetaId = RowExamples.MarkId(14), VictoryPoints = 868 + (i * 37) },
            OpponentWarGuildInfo = new WarGuildInfo { GuildName = foe, MarkMetaId = RowExamples.MarkId(i + 2), VictoryPoints = i % 3 == 1 ? 1620 : 790 - (i * 40) },
        })],
    };

    /// <summary>
    /// Scores are whole-number shares of 264: 264, 132, 88, 66 and so on down to 33. Each read
    /// makes a new list with new ranks.
    /// </summary>
    private static List<Rank> WarRanks => [.. Attackers.Select(static (name, i) => new Rank { UserId = i + 1, Order = i + 1, NickName = name, Score = 264 / (i + 1), ThumbnailId = 1001 + i, FrameMetaId = i + 1, UserLevel = 47 - (i * 3) })];

    internal static WarVictoryPointRankResponse WarPoints => new() { VictoryPointRanks = WarRanks[..4] };

    /// <summary>
    /// Points fall by 4 a line, from 52 to 8. The names repeat after five lines while the opponents
    /// alternate.
    /// </summary>
    internal static WarParticipationRecordResponse WarLog => new()
    {
        WarParticipationRecords = [.. Enumerable.Range(0, 12).Select(static i => new WarParticipationRecord
        {
            IsPlayerGuild = i % 5 is 0 or 2 or 3,
            PlayerGuildMemberNickname = Attackers[i % 5],
            OpponentGuildMemberNickname = i % 2 == 0 ? "MissMuffin" : "SugarPaws",
            Point = 52 - (i * 4),
        })],
    };

    internal static WarResultResponse WarResult(bool isWon)
    {
        // This also sets the guild manager to an ended war, so a call changes more than the value
        // it returns.
        var field = FillWar(WarState.EndWar);
        // The player's guild keeps its 412 points, so 388 makes a win and 902 a loss. The object
        // changed is the same one FillWar put into its war response.
        field.OpponentWarGuildInfo!.VictoryPoints = isWon ? 388 : 902;
        // One entry for each of the eight ranks: the first stands alone, and ranks 2 and 3 share
        // the value 2.
        int[] bands = [1, 2, 2, 3, 4, 4, 5, 5];
        return new WarResultResponse
        {
            Victory = isWon,
            PlayerWarGuildInfo = field.PlayerWarGuildInfo,
            OpponentWarGuildInfo = field.OpponentWarGuildInfo,
            VictoryPointRanks = WarRanks,
            MyRank = WarRanks[2],
            ResultRewardIds = [.. bands.Select(static (band, i) => WarResultReward.Create(i + 1, band, 0))],
            Acquires = [],
        };
    }

    /// <summary>
    /// Places 10, 1 and 12 get the special states. The health of the five heroes follows: place 10
    /// has none left, a member with eliminations has 0, 25, 50, 75 and 100 by slot, and the rest
    /// are full. RegenTime is 40 minutes ahead for everyone, whatever the state.
    /// </summary>
    private static WarMemberState Member(string name, int place, int taken) => new()
    {
        UserId = place + 1,
        NickName = name,
        MemberState = place switch { 10 => MemberState.RegenTime, 1 => MemberState.During, 12 => MemberState.Ready, _ => MemberState.None },
        RegenTime = Util.GetCurrentTimeStampMilliseconds() + (HourMs * 2 / 3),
        AttackCount = place % 3,
        DefenceCount = taken + (place % 2),
        EliminateCount = taken,
        ThumbnailMetaId = 1001 + place,
        FrameMetaId = (place % 8) + 1,
        TitleMetaId = (place % 4) + 1,
        Heroes = [.. Enumerable.Range(0, 5).Select(slot => Fighter(place, slot, place == 10 ? 0 : taken > 0 ? slot * 0.25f : 1))],
    };

    /// <summary>
    /// Each place starts three further along Defenders and wraps at its end. Place 12, slot 4 gives
    /// index 40 % 10 = 0, so hero 1003, at level 48 - 6 - 4 = 38.
    /// </summary>
    private static WarMemberStateUnit Fighter(int place, int slot, float health) => new()
    {
        UnitMetaId = Defenders[((place * 3) + slot) % Defenders.Length],
        Level = 48 - (place % 10 * 3) - slot,
        SkillLevels = [1, 1, 1],
        EquipLevels = [12, 8, 5],
        MaxHp = 100,
        CurrentHp = (long)(100 * health),
    };
}
