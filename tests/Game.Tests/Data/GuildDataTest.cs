/*
 * Checks the guild state behind Managers.Guild: members and rights, raids, wars, and the
 * attendance puzzle. The tests hand it response objects as a server would send them and read back
 * the sorted lists, remaining times and texts derived from them. Several tests change a response
 * object after handing it over, or send a second one, to see whether the derived values follow.
 * Join puts the player into a guild where a test needs membership.
 */
using Game.Data;
using Game.Shell;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;
using QvApiModels.Guild.Raid;
using QvApiModels.Guild.War;
using QvMetaTable.Defines;

namespace Game.Tests.Data;

public sealed class GuildDataTest : DataTest
{
    private static GuildDataManager Guild => Managers.Guild;

    /// <summary>
    /// Covers the order of the member list, the answers for unknown users, and the player's own
    /// post, which can change in two ways: through GuildAndUser or through a new member list.
    /// </summary>
    [Fact]
    public void Members_stand_by_rank_and_rights_follow_a_promotion()
    {
        Join(GuildUserGrade.CREW);
        Guild.SetGuildUsers(new()
        {
            Members = [Member(1, GuildUserGrade.CREW), Member(2, GuildUserGrade.COMMANDER), Member(3, GuildUserGrade.COMMANDER), Member(4, GuildUserGrade.MANAGER)],
            Checks = [new() { UserId = 2, IsLogin = true }],
        });
        // The manager comes first, then the commanders, then the crew. Users 2 and 3 have the same
        // grade and stay in the order 2, 3.
        Assert.Equal([4, 2, 3, 1], Guild.GuildUsers!.Members!.Select(member => member.UserId));
        // User 9 is not in the list and counts as CREW, the lowest grade here, instead of causing
        // an error.
        Assert.Equal((GuildUserGrade.COMMANDER, GuildUserGrade.CREW), (Guild.GetGuildUserGrade(2), Guild.GetGuildUserGrade(9)));
        // User 1 has no entry in Checks and so counts as offline.
        Assert.Equal((true, false), (Guild.IsGuildMemberOnline(2), Guild.IsGuildMemberOnline(1)));
        Assert.Equal(GuildMemberType.Crew, Guild.HumanResourceData!.GuildPosition);
        Guild.GuildAndUser!.GuildUserGrade = GuildUserGrade.MANAGER;
        Assert.Equal(GuildMemberType.Manager, Guild.HumanResourceData!.GuildPosition);

        // The master has given the player another post meanwhile.
        Guild.SetGuildUsers(new() { Members = [Member(PlayerId, GuildUserGrade.COMMANDER)], Checks = [new() { UserId = 2, IsLogin = true }] });
        // The member list now contains the player as COMMANDER, which must replace the MANAGER set
        // above.
        Assert.Equal(GuildMemberType.Commander, Guild.HumanResourceData!.GuildPosition);

        // Once the player is sent away, nobody tells who of the others is there.
        Guild.GuildAndUser.State = GuilAndUserState.NotGuild;
        Assert.Null(Guild.HumanResourceData);
        Assert.False(Guild.IsGuildMemberOnline(2));

        static ListGuildUserMember Member(long id, GuildUserGrade grade) => new() { UserId = id, Grade = grade };
    }

    /// <summary>
    /// The guild's numbers differ from LocalizeType, so a plain cast between the two would pick a
    /// wrong language. The value 9 shows that the fallback is English.
    /// </summary>
    [Theory]
    [InlineData(LocalizeType.KOR, GuildLanguageType.Kor)]
    [InlineData(LocalizeType.CHT, GuildLanguageType.Cht)]
    [InlineData(LocalizeType.JPN, GuildLanguageType.Jpn)]
    [InlineData((LocalizeType)9, GuildLanguageType.Eng)]
    public void Guilds_number_the_languages_in_their_own_order(LocalizeType language, GuildLanguageType expected)
    {
        // GuildLangType is static and takes its answer from the language set here, so this has to
        // come first.
        GameService.Instance.MetaTableManager.SystemStringRepository.LocalizeType = language;
        Assert.Equal(expected, GuildDataManager.GuildLangType);
    }

    /// <summary>
    /// A raid stays new until SaveNewGuildRaid is called, and is recognised afterwards by its
    /// ResultTime.
    /// </summary>
    [Fact]
    public void A_raid_is_new_until_the_player_has_seen_it()
    {
        var boss = Tables.GuildRaidBossRepository.GetValues()[0];
        var raid = new Raid { RaidBossId = boss.RaidBossId, MonsterId = boss.MonsterId, ResultTime = Now + (5 * Minute), EndTime = Now + Hour };
        Guild.SetRaidLobbyResponse(new() { Raid = raid });
        Assert.True(Guild.IsNewRaid);
        Assert.Equal(Tables.MonsterRepository.Get(boss.MonsterId)!.ColorType, Guild.CurrentRaidBossColorType);
        // Histories and their entries arrive out of order, to show that both are sorted downwards:
        // the keys 1, 3, 2 become 3, 2, 1, and the newest entry comes first.
        Guild.SetRaidResponse(new()
        {
            Raid = raid,
            DamageRanks = [new() { Order = 2 }, new() { Order = 1 }],
            RecentHistories = new() { [1] = [], [3] = [new() { CreatedAt = 1 }, new() { CreatedAt = 2 }], [2] = [] },
        });
        Assert.Equal([3L, 2, 1], Guild.RaidResponse!.RecentHistories!.Keys);
        Assert.Equal([2L, 1], Guild.RaidResponse.RecentHistories[3].Select(entry => entry.CreatedAt));
        // The result is five minutes away, yet the time for the player is already negative, so the
        // margin taken off is larger than five minutes.
        Assert.True(Guild.GetRaidUserResultTime() < TimeSpan.Zero); // the last way in closes earlier
        Guild.SaveNewGuildRaid();
        Guild.SetRaidLobbyResponse(new() { Raid = raid });
        Assert.False(Guild.IsNewRaid);
        // One millisecond is enough to make it another raid, so the saved mark no longer applies.
        raid.ResultTime++;
        Guild.SetRaidLobbyResponse(new() { Raid = raid });
        Assert.True(Guild.IsNewRaid);
        // A missing response clears the raid: nothing is new, and the level goes back to 0.
        Guild.SetRaidLobbyResponse(null);
        Assert.Equal((false, 0), (Guild.IsNewRaid, Guild.CurrentRaidLevel));
    }

    /// <summary>
    /// Goes from the order on the battlefield to the texts in the lobby, through a running war, one
    /// without the player, an ended one and the next.
    /// </summary>
    [Fact]
    public void The_field_shows_the_strongest_first_with_their_fates()
    {
        // Any fate that raises the attack of all heroes will do, as it lifts one member above
        // others with the same team.
        int fate = Tables.FateLvRepository.GetValues().First(level => level.GlobalBuffType == GlobalBuffType.AllHeroATKIncrese).Id;
        Guild.SetWarLobbyResponse(new() { WarState = WarState.DuringWar, IsParticipant = true, EndTime = Now + Hour });
        Guild.SetWarBattleFieldResponse(new() { PlayerMemberStates = [Member(3), Member(2), Member(1, fate), Member(4, -1)], AttackCount = 5, AttackMaxCount = 3 });
        // Member 1 leads because of the fate. The others have equal teams and follow by user id,
        // although 3 was sent before 2.
        Assert.Equal([1, 2, 3, 4], Guild.WarBattleFieldResponse!.PlayerMemberStates!.Select(member => member.UserId));
        // The response carries no Power, so a value above 0 shows that it is worked out when the
        // response is set.
        Assert.True(Guild.WarBattleFieldResponse.PlayerMemberStates![1].Power > 0);
        // Callers must tell two cases apart: an unknown fate id such as -1 gives an empty list,
        // while a member without fates gives null.
        Assert.Equal((true, true, false), (Guild.GetFateBuffAsync(1)!.Count > 0, Guild.GetFateBuffAsync(4)!.Count == 0, Guild.GetFateBuffAsync(2) != null));
        Join(GuildUserGrade.CREW);
        // Five attacks out of three would leave -2, so the number left stops at 0.
        Assert.Equal("0/3", Guild.GetWarCountLobby());
        Guild.WarLobbyResponse!.IsParticipant = false;
        Assert.Equal((false, ""), (Guild.IsWarStateLobby(), Guild.GetWarCountLobby()));
        // The end of a war is shown even to those who took no part, while a running one is not.
        Guild.WarLobbyResponse.WarState = WarState.EndWar;
        Assert.True(Guild.IsWarStateLobby());

        // Nobody has counted the attacks of the next war.
        Guild.SetWarResponse(new() { WarState = WarState.DuringWar, IsParticipant = true, EndTime = Now + (9 * Hour) });
        Assert.Equal((true, ""), (Guild.IsWarStateLobby(), Guild.GetWarCountLobby()));

        static WarMemberState Member(long id, params int[] fates) => new() { UserId = id, FateLvIds = [.. fates], Heroes = [new() { UnitMetaId = HeroId, Level = 10, SkillLevels = [1] }] };
    }

    /// <summary>
    /// In edit mode the time is what is left of the war, but at most the ready time from the table:
    /// 3 minutes stay 3, and 600 are cut down. In deck setup mode the admission limit is taken off
    /// the time left.
    /// </summary>
    [Theory]
    [InlineData(3, GuildDataManager.WarDeckSetupMode.EditMode, 3)]
    [InlineData(600, GuildDataManager.WarDeckSetupMode.EditMode, -1)]
    [InlineData(10, GuildDataManager.WarDeckSetupMode.DeckSetupMode, -2)]
    public void A_team_can_be_chosen_no_longer_than_the_war_lasts(int minutesLeft, GuildDataManager.WarDeckSetupMode mode, int expected)
    {
        Guild.SetWarDeckSetupMode(mode);
        Guild.SetWarResponse(new() { EndTime = Now + (minutesLeft * Minute) });
        // Negative numbers mark the cases whose result depends on table constants, which cannot be
        // written into an attribute.
        double minutes = expected switch
        {
            -1 => Tables.ConstantRepository.GetInt(ConstantKeys.GuildWarBattleReadyTimeMinute),
            -2 => minutesLeft - Tables.ConstantRepository.GetInt(ConstantKeys.GuildWar_Admission_Restriction_Minute),
            _ => expected,
        };
        // The tolerance is a tenth of a minute, for the time that passes between setting and
        // reading.
        Assert.Equal(minutes, Guild.GetWarDeckSetupEndTimeMs().TotalMinutes, 0.1);
    }

    [Fact]
    public void The_puzzle_never_owes_moves_and_its_reward_outlives_the_run()
    {
        // The object is taken before the response arrives and checked afterwards, so the manager
        // has to fill it in place.
        var run = Guild.AttendanceGameData;
        // The largest seed shows that the value is not squeezed through a signed number.
        Guild.OnRecvGuildAttendanceSeedAsyncResponse(new() { Seed = uint.MaxValue, BlockCount = 4, RemainCount = 3 });
        // Taking 5 from 3 must stop at 0 and not leave -2.
        run.IncreaseRemainCount(-5);
        Assert.Equal((uint.MaxValue, 4, 0, false), (run.Seed, run.DestroyBlocks, run.RemainCount, run.Completed));
        run.SetRewarded();
        // Clearing the run must keep the fact that today's reward was given, or the player could
        // attend again.
        Guild.ClearAttendanceGameData();
        Assert.Equal((true, false), (run.Completed, Guild.CanAttendance()));
    }

    /// <summary>
    /// Shared with the league tests, which need a hero that surely exists in the tables.
    /// </summary>
    internal static int HeroId => Tables.UnitRepository.GetValues()[0].Id;

    private static void Join(GuildUserGrade grade) => Guild.SetGuildAndUser(new GuildAndUser { State = GuilAndUserState.InGuild, GuildId = 5, GuildUserGrade = grade });
}
