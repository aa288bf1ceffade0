/*
 * Checks the guild tables: attendance tiers, raid bosses and their rewards, castles, ranks, and
 * the top honor league and tournament. The tests load a SmallWorld service with a few tables
 * replaced and query its repositories. Theories are used where a number must fall into a band,
 * with cases placed on and just past the edges. Unknown keys differ in outcome between
 * repositories (null, 0, an empty list or an empty string), and callers see that difference, so
 * the assertions fix it.
 */
using QvMetaTable.Defines;

namespace QvMetaTable.Tests.Repositories;

public class GuildTablesTest
{
    [Theory]
    [InlineData(9, null)]
    [InlineData(25, 20)]
    [InlineData(30, 30)]
    [InlineData(99, 30)]
    public async Task Destroyed_blocks_earn_the_highest_reward_reached(int count, int? blockCount)
    {
        // The tiers are unsorted on purpose. A count of 25 has passed 10 and 20 but not 30, so it
        // earns 20; 9 is below the lowest tier and earns nothing, and 99 stays at the top tier.
        MetaTableService service = await SmallWorld.Load(("guild_attendance_data", "Id,BlockCount\n1,30\n2,10\n3,20"));
        var tiers = service.GuildAttendanceRepository;

        Assert.Equal(blockCount, tiers.GetByDestroyCount(count)?.BlockCount);
        Assert.Equal((10, 30), (tiers.MinBlockCount, tiers.MaxBlockCount));
    }

    [Fact]
    public async Task A_chain_of_raid_bosses_ends_even_when_the_table_leads_in_a_circle()
    {
        // Chains start at the Easy rows. 1 leads to 2 and 3 and stops at 0; 4 has no successor and
        // gets an empty list, not a list of itself; 5 and 6 point at each other, so the walk must
        // stop on meeting 5 again; 7 leads to 8, whose successor 99 has no row.
        MetaTableService service = await SmallWorld.Load((
            "guild_raid_boss_list_data",
            "Id,Difficulty,NextRaidBossId\n1,Easy,2\n2,Normal,3\n3,Hard,0\n4,Easy,0\n5,Easy,6\n6,Normal,5\n7,Easy,8\n8,Hard,99"));

        var chains = service.GuildRaidBossListRepository.CandidateGroups;
        Assert.Equal([1, 4, 5, 7], chains.Keys);
        Assert.Equal([[1, 2, 3], [], [5, 6], [7, 8]], chains.Values);
    }

    [Theory]
    [InlineData(10, 100)]
    [InlineData(11, 101)]
    [InlineData(25, 102)]
    [InlineData(26, null)]
    public async Task A_raid_level_belongs_to_a_phase_of_the_boss(int level, int? monsterId)
    {
        // EndLevel is the length of a phase, not a running level: the phases cover 1 to 10, 11 to
        // 20 and 21 to 25. Level 25 is therefore the last of monster 102, and 26 belongs to
        // nobody.
        MetaTableService service = await SmallWorld.Load((
            "guild_raid_boss_data", "Id,RaidBossId,MonsterId,EndLevel\n1,1,100,10\n2,1,101,10\n3,1,102,5"));
        var phases = service.GuildRaidBossRepository;

        Assert.Equal(monsterId, phases.GetDataWithLevel(1, level)?.MonsterId);
        // MaxLevel is 10 here, which is the longest phase and not the sum of 25.
        Assert.Equal((2, 10), (phases.GetData(1, 101)!.Id, phases.MaxLevel));
        Assert.Null(phases.GetData(2, 100));
        Assert.Null(phases.GetDataWithLevel(2, level));
    }

    [Fact]
    public async Task Raid_levels_have_rewards()
    {
        MetaTableService service = await SmallWorld.Load(("guild_raid_reward_group_data", "Id,RewardGroupId,Level,RewardId\n2,1,2,20\n1,1,1,10\n3,2,3,30"));
        var rewards = service.GuildRaidRewardGroupRepository;

        // Level 3 exists only in group 2, so group 1 answers 0 for it.
        Assert.Equal((20, 0), (rewards.GetRewardId(1, 2), rewards.GetRewardId(1, 3)));
        // The rewards come in level order, although the file lists level 2 first.
        Assert.Equal([10, 20], rewards.GetRewardIdsByMaxLevel(1, 2));
        Assert.Empty(rewards.GetGroupData(3));
    }

    [Theory]
    [InlineData(1000, 0, true, "c")]
    [InlineData(999, 1, false, "b")]
    [InlineData(999, 5, true, null)]    // the last picture, whose cell is empty
    [InlineData(999, -1, true, "a")]
    [InlineData(5000, 0, true, "")]
    public async Task A_castle_falls_into_ruin(int power, int destroyCount, bool isLeft, string? picture)
    {
        // The destroy count picks the numbered picture column and the side picks Left or Right. A
        // count of -1 is held at picture 0, giving "a". Power 5000 lies outside both bands and
        // gives an empty string, whereas an empty picture cell gives null.
        MetaTableService service = await SmallWorld.Load((
            "guild_war_castle_data", "Id,CombatPowerMin,CombatPowerMax,LeftGuildCastle0,RightGuildCastle1\n1,0,999,a,b\n2,1000,4999,c,d"));

        Assert.Equal(picture, service.GuildWarCastleRepository.GetCastleImaName(power, destroyCount, isLeft));
    }

    [Fact]
    public async Task Positions_and_bands_of_a_guild()
    {
        MetaTableService service = await SmallWorld.Load(
            ("guild_human_resource_data", "Id,GuildPosition\n1,Manager\n2,Crew"),
            ("guild_rank_reward_data", "Id,Type,MaxRankValue\n3,Percentage,100\n2,Constant,10\n1,Constant,3"),
            ("guild_war_data", "Id,BgType\n1,Day"));

        Assert.Equal(2, service.GuildHumanResourceRepository.GetData(GuildMemberType.Crew)!.Id);
        Assert.Null(service.GuildHumanResourceRepository.GetData(GuildMemberType.Commander));
        Assert.Equal([1, 2, 3], service.GuildRankRewardRepository.GetDatas().Select(band => band.Id));
        // Only Constant bands count, so the limit of 100 on the Percentage band does not raise the
        // result above 10.
        Assert.Equal(10, service.GuildRankRewardRepository.GetConstantMaxRank());
        Assert.Null(service.GuildWarRepository.GetDateByType(QvMetaTable.Tables.GuildWarBgType.Night));
    }

    [Theory]
    [InlineData(1, 110, 1)]
    [InlineData(3, 110, 2)]
    [InlineData(10, 110, 3)]
    [InlineData(11, 110, 4)]
    [InlineData(21, 110, 5)]
    [InlineData(12, 13, 6)]
    [InlineData(11, 10, null)]      // nobody stands behind the fixed ranks
    [InlineData(0, 110, null)]
    public async Task A_rank_in_the_top_honor_league_gives_a_reward(long rank, long players, int? band)
    {
        // A fixed rank that touches two bands goes to the lower one: 3 ends band 2 and starts band
        // 3, and gets 2. Behind the ten fixed ranks the position is a percentage: with 110
        // players, 100 remain, so rank 21 is the 11th of them, at 11 percent, in band 5.
        MetaTableService service = await SmallWorld.Load((
            "tophonor_league_reward_data",
            "Id,GroupId,ValueConfigType,MinRankingValue,MaxRankingValue\n"
            + "6,1,Percentage,50,100\n1,1,Constant,0,1\n2,1,Constant,1,3\n3,1,Constant,3,10\n4,1,Percentage,0,10\n5,1,Percentage,10,50"));

        Assert.Equal(band, service.TopHonorLeagueRewardRepository.GetData(1, rank, players)?.Id);
    }

    [Fact]
    public async Task Of_two_rows_for_one_league_or_goal_the_first_counts()
    {
        MetaTableService service = await SmallWorld.Load(
            ("league_war_data", "Id,LeagueType\n3,Gold\n8,Gold"),
            ("ranking_first_achieved_data",
                "Id,RankingObjectType,RankingObjectId,RankingObjectValue\n1,CampaignStageClear,1010,\n2,CampaignStageClear,1010,\n3,HeroGrowthPoint,,50\n4,LeagueWarWin,,7"),
            ("tophonor_tournament_reward_data", "Id,GroupId,Round\n2,1,4\n1,1,3"));
        var rankings = service.RankingFirstAchievedRepository;

        Assert.Equal(3, service.LeagueWarRepository.LeagueTypeToData[LeagueType.Gold].Id);
        // The dictionaries have different keys. Row 4 is found by its own id in FirstWinLeagueDic
        // but by its value 7 in FirstWinLeague4CountDic, and FirstGrowthDic also goes by value.
        Assert.Equal((1, 3, 4, 4), (rankings.GetCampaignStageClear(1010)!.Id, rankings.FirstGrowthDic[50].Id, rankings.FirstWinLeagueDic[4].Id, rankings.FirstWinLeague4CountDic[7].Id));
        Assert.False(rankings.FirstClearCampaignExist(1011));
        Assert.Equal(2, service.TopHonorTournamentRewardRepository.GetData(1, 4)!.Id);
        // The group comes back in ascending order, although the file lists row 2 first.
        Assert.Equal([1, 2], service.TopHonorTournamentRewardRepository.GetGroupDatas(1).Select(reward => reward.Id));
        Assert.Null(service.TopHonorTournamentRewardRepository.GetData(2, 4));
    }
}
