/*
 * Checks campaign, tower, sky island, advent and expedition lookups. Tests build a service with
 * SmallWorld.Load, replacing the tables in question or, for the advent fields, relying on the
 * default rows. Files are written out of order so that sorting has to come from the repositories.
 * The theories walk along level and rank limits, where being off by one would give a player the
 * wrong boss or tier.
 */
using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Tests.Repositories;

public class StageTablesTest
{
    [Theory]
    [InlineData("WBM3Unit", 13, 23)]
    [InlineData("wbm3unit", 11, 21)]
    [InlineData("", 11, 21)]
    public async Task A_stage_names_the_place_of_its_main_boss(string mainBoss, int unitId, int level)
    {
        // MainBoss holds the name of a column, and the matching level column is read along with
        // it. The name is case-sensitive: "wbm3unit" matches nothing and falls back to the first
        // boss, as an empty cell does.
        MetaTableService service = await SmallWorld.Load(("campaign_data", $"Id,MainBoss,WBM1Unit,WBM3Unit,WBM1Lv,WBM3Lv\n1,{mainBoss},11,13,21,23"));
        var campaign = service.CampaignRepository;

        Assert.Equal((unitId, level), (campaign.GetBossUnitId(campaign.Get(1)!), campaign.GetBossLv(campaign.Get(1)!)));
        Assert.True(RowColumns<CampaignData>.TryGet(campaign.Get(1)!, "WBM3Unit", out int third));
        Assert.Equal(13, third);
    }

    [Fact]
    public async Task Stages_come_in_their_own_order_whatever_the_file_says()
    {
        MetaTableService service = await SmallWorld.Load(
            ("campaign_data", "Id,Chapter,Stage\n13,1,3\n21,2,1\n11,1,1\n12,1,2"),
            ("tower_data", "Id\n30\n10\n20"),
            ("sky_island_data", "Id,MinStageId,MaxStageId,OpenCondition\n1,501,503,Event\n2,504,505,Normal"));

        Assert.Equal([11, 12, 13], service.CampaignRepository.GetCampaignDatas(1).Select(stage => stage.Id));
        Assert.Equal((11, 2), (service.CampaignRepository.FirstData!.Id, service.CampaignRepository.GetMaxChapter()));
        Assert.Equal([10, 20, 30], service.TowerRepository.GetTowerDatas().Select(floor => floor.Id));
        Assert.Equal((10, 30), (service.TowerRepository.GetFirstData()!.Id, service.TowerRepository.GetLastData()!.Id));
        // Both ends of an island's range belong to it, so stage 503 is still on island 1.
        Assert.Equal(1, service.SkyIslandRepository.GetByStageId(503)!.Id);
        Assert.Null(service.SkyIslandRepository.GetByStageId(506));
        Assert.Equal([2], service.SkyIslandRepository.NormalData.Select(island => island.Key));
    }

    [Fact]
    public async Task An_empty_tower_has_no_floors()
    {
        // The default world has no entry for tower_data, so the table loads with a header and no
        // rows.
        MetaTableService service = await SmallWorld.Load();

        Assert.Null(service.TowerRepository.GetFirstData());
        Assert.Null(service.TowerRepository.GetLastData());
    }

    [Fact]
    public async Task Fields_of_an_advent_season_are_sorted_by_theme_and_boss()
    {
        MetaTableService service = await SmallWorld.Load();
        var fields = service.AdventFieldRepository;

        // These expectations rest on the four advent rows in SmallWorld; changing those rows
        // changes the answers here.
        Assert.Equal(4, fields.GetRaidData(1)!.Id);
        Assert.Null(fields.GetRaidData(2));
        Assert.Equal([2], fields.GetGroupFieldDatas(1, AdventFieldType.Circus, AdventMainBossType.Elite)!.Select(field => field.Id));
        // A theme that has fields but none for this boss type gives an empty list, while a theme
        // without fields gives null. Asking for Raid here throws; the raid field comes from
        // GetRaidData.
        Assert.Empty(fields.GetGroupFieldDatas(1, AdventFieldType.Shaman, AdventMainBossType.Elite)!);
        Assert.Null(fields.GetGroupFieldDatas(1, AdventFieldType.Dragon, AdventMainBossType.Elite));
        Assert.Throws<InvalidOperationException>(() => fields.GetGroupFieldDatas(1, AdventFieldType.Circus, AdventMainBossType.Raid));
    }

    [Theory]
    [InlineData(101, 9, 101, 9, false)]
    [InlineData(101, 10, 102, 10, false)]
    [InlineData(102, 20, 103, 30, false)]
    [InlineData(103, 29, 103, 59, false)]
    [InlineData(103, 30, 103, 60, true)]
    public async Task A_raid_boss_goes_from_phase_to_phase(int monsterId, int level, int next, int raidLevel, bool last)
    {
        // EndLevel is counted per monster, and the raid level adds the phases before it: monster
        // 103 at level 29 is at 10 + 20 + 29 = 59. Reaching EndLevel already moves on to the next
        // monster, except in the last phase, where the monster stays and IsLastStep turns true.
        MetaTableService service = await SmallWorld.Load(
            ("advent_boss_data", "Id,BossGroupId,MonsterId,EndLevel\n3,1,103,30\n1,1,101,10\n2,1,102,20\n4,2,104,5"));
        var bosses = service.AdventBossRepository;

        Assert.Equal(
            (next, raidLevel, last),
            (bosses.GetNextMonsterId(1, monsterId, level), bosses.GetRaidLv(1, monsterId, level), bosses.IsLastStep(1, monsterId, level)));
        // Row ids were chosen as the monster id minus 100, which lets one formula check all cases.
        Assert.Equal(monsterId - 100, bosses.Get(1, monsterId).Id);
    }

    [Theory]
    [InlineData(1, 1100, 1)]
    [InlineData(50, 1100, 1)]
    [InlineData(51, 1100, null)]    // the ranks up to 100 never fall back to percentiles
    [InlineData(101, 1100, 2)]
    [InlineData(600, 1100, 2)]      // exactly the upper end
    [InlineData(601, 1100, 3)]
    [InlineData(1100, 1100, 3)]
    [InlineData(150, 100, null)]    // nobody stands behind the first 100
    [InlineData(0, 1100, null)]
    public async Task A_rank_gives_a_tier(long rank, long players, int? tier)
    {
        // Percentiles are measured behind the first 100 ranks: rank 600 of 1100 is (600 - 100) /
        // (1100 - 100) = 50 percent, still tier 2, and 601 is just over it, tier 3. The Constant
        // row ends at 50, so rank 51 has no tier.
        MetaTableService service = await SmallWorld.Load((
            "advent_tier_reward_data",
            "Id,GroupNum,ValueConfigType,MinRankingConstant,MaxRankingConstant,MinRankingPercentage,MaxRankingPercentage\n"
            + "1,1,Constant,0,50\n2,1,Percentage,,,0,50\n3,1,Percentage,,,50,100"));

        Assert.Equal(tier, service.AdventTierRewardRepository.GetData(1, rank, players)?.Id);
        Assert.Equal((50, 0), (service.AdventTierRewardRepository.GetMaxRankingConstant(1), service.AdventTierRewardRepository.GetMaxRankingConstant(2)));
    }

    [Fact]
    public async Task Expedition_rewards_are_grouped_by_their_id()
    {
        MetaTableService service = await SmallWorld.Load((
            "expedition_reward_data",
            "Id,RewardNum,MainReward,RewardType,RewardId\n1,3,First,Item,5\n1,1,Second,Item,5\n2,1,First,Item,5\n1,2,First,Currency,5"));
        var rewards = service.ExpeditionRewardRepository;

        Assert.Equal([1, 2, 3], rewards.Get(1).Select(reward => reward.RewardNum));
        // One row is kept for each MainReward kind, the one with the lowest RewardNum: First has 2
        // and 3 and keeps 2, and Second follows with 1.
        Assert.Equal([2, 1], rewards.GetMainReward(1).Select(reward => reward.RewardNum));
        // Rows 1 and 3 both give Item 5, so only the lower number remains. Row 2 has the same id
        // but another type and stays.
        Assert.Equal([1, 2], rewards.GetSameRewardOnlyOne(1)!.Select(reward => reward.RewardNum));
        Assert.Null(rewards.Get(1, 9));
        Assert.Null(rewards.GetSameRewardOnlyOne(9));
        Assert.Throws<KeyNotFoundException>(() => rewards.Get(9));
    }
}
