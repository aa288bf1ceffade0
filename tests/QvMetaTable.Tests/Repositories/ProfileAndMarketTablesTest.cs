/*
 * Checks profile decorations, achievements, flea market stalls and the gacha tables that lead from
 * grades to pools. Most tests load a SmallWorld service and compare the ids a lookup returns,
 * including their order. The last one works without the service: it loads two repositories twice
 * from changing text, to show what a reload keeps. Repositories do not agree on how they answer an
 * unknown key, so null, 0 and empty results are asserted one by one.
 */
using QvMetaTable.Defines;
using QvMetaTable.Repositories;

namespace QvMetaTable.Tests.Repositories;

public class ProfileAndMarketTablesTest
{
    [Fact]
    public async Task An_item_stands_for_a_decoration()
    {
        MetaTableService service = await SmallWorld.Load(("user_flag_data", "Id,ItemId\n5,50\n2,20\n9,50"));
        var flags = service.UserFlagRepository;

        Assert.Equal([2, 5, 9], flags.GetDatas().Select(flag => flag.Id));
        // Flags 5 and 9 share item 50, and the later row wins. A flag without a row gives item 0.
        Assert.Equal((9, 20, 0), (flags.GetByItemId(50)!.Id, flags.GetItemId(2), flags.GetItemId(3)));
        Assert.Null(flags.GetByItemId(30));
        // A repository that was never loaded answers with an empty list rather than failing.
        Assert.Empty(new UserTitleRepository().GetDatas());
    }

    [Fact]
    public async Task Achievements_lead_from_step_to_step()
    {
        MetaTableService service = await SmallWorld.Load((
            "user_achievement_data",
            "Id,QuestObjectType,QuestObjectId,GroupId,Step\n9,UseAp,7,4,1\n2,UseAp,0,5,3\n3,UseAp,8,5,2\n4,CampaignStageClear,0,6,-1"));
        var achievements = service.UserAchievementRepository;

        // The maximum never falls below 0 here: the only CampaignStageClear row has step -1 and
        // the answer is 0.
        Assert.Equal((3, 0), (achievements.GetMaxStep(QuestObject.UseAp), achievements.GetMaxStep(QuestObject.CampaignStageClear)));
        Assert.Equal("not found type None", Assert.Throws<NotImplementedException>(() => achievements.GetMaxStep(QuestObject.None)).Message);
        // Object id 0 matches whatever id is asked for, so row 2 joins row 9, while row 3 with id
        // 8 stays out. The order is by id, neither by step nor by file.
        Assert.Equal([2, 9], achievements.GetMetaDatas("UseAp", 7)!.Select(achievement => achievement.Id));
        Assert.Null(achievements.GetMetaDatas("None", 7));
        // UseAp spans groups 4 and 5; the answer comes from row 9, the first in the file.
        Assert.Equal((4, 0), (achievements.GetGroupId("UseAp"), achievements.GetGroupId("None")));
    }

    [Fact]
    public async Task Stalls_have_levels_and_customers()
    {
        MetaTableService service = await SmallWorld.Load(
            ("flea_market_stall_lv_data", "Id,StallLvGroupNum,StallLv,ValueConfigType,GlobalBuffValue\n1,1,1,Percentage,0.05\n2,1,2,Constant,120\n3,2,1,None,7"),
            ("flea_market_customer_data", "Id,CustomerType,ReferenceHeroId\n1,HeroVip,7\n2,PublicVip,\n3,HeroCommon,7\n4,PublicCommon,"),
            ("flea_market_stall_data", "Id,VisitCustomerId1,VisitCustomerId2\n1,5,6"));
        var (levels, customers) = (service.FleaMarketStallLvRepository, service.FleaMarketCustomerRepository);

        // A Percentage is scaled by 100, so 0.05 becomes 5, and a Constant stays as it is. Type
        // None gives 0 despite its value of 7, just as the missing row 4 does.
        Assert.Equal([5f, 120f, 0f, 0f], new[] { 1, 2, 3, 4 }.Select(levels.GetGlobalBuffValue));
        Assert.Equal(2, levels.GetLvData(1, 2)!.Id);
        Assert.Null(levels.GetLvData(1, 3));
        Assert.Null(levels.GetLvData(3, 1));
        Assert.Equal([2, 4], customers.GetPublicDatas().Select(customer => customer.Id));
        // Hero 7 is named by two customers and listed once; empty cells add no 0.
        Assert.Equal([7], customers.GetReferenceHeroIds());
        Assert.Contains("VisitCustomers: Id: 5, Id: 6, Id: 0, StrName", service.FleaMarketStallRepository.Get(1)!.ToString());
        Assert.StartsWith("Id:1 BeforeRaidBossId:0 BeforeDifficultyLevel:0 NextRaidBossId:0", service.GuildRaidBossListRepository.Get(1)!.ToString());
    }

    [Fact]
    public async Task Draws_lead_from_grades_to_pools()
    {
        MetaTableService service = await SmallWorld.Load(
            ("hero_gacha_group_data", "Id,GachaGroupId,GachaNum\n2,1,7\n1,1,8"),
            ("hero_gacha_data", "Id,GachaNum,CharTableId\n1,7,100\n2,8,100\n3,7,101"),
            ("helper_gacha_custom_data", "Id,CustomGroupId,HelperId\n1,5,50"),
            ("helper_gacha_group_data", "Id,GachaGroupId,CustomGroupId\n1,1,5\n2,2,5\n3,1,6"),
            ("helper_gacha_data", "Id,GachaNum\n1,1\n2,2\n3,1"));
        var (heroes, helpers, grades) = (service.HeroGachaRepository, service.HelperGachaRepository, service.HelperGachaGroupRepository);

        // Grades keep the order of the file, so 2 comes before 1.
        Assert.Equal([2, 1], service.HeroGachaGroupRepository.GetListByGroupId(1)!.Select(grade => grade.Id));
        Assert.Equal([1, 3], heroes.GetHeroGachaDatasByGachaNum(7)!.Select(hero => hero.Id));
        // Hero 100 is in pools 7 and 8, so only the pair of pool and hero identifies a row.
        Assert.Equal(2, heroes.GetHeroGachaData(8, 100)!.Id);
        Assert.Null(heroes.GetHeroGachaData(8, 101));
        Assert.Null(heroes.GetHeroGachaDatasByGachaNum(9));
        Assert.Equal(5, service.HelperGachaCustomRepository.GetByHelerId(50)!.CustomGroupId);
        Assert.Equal([1, 2], grades.GetHelperGachaGroupDatas(5).Select(grade => grade.Id));
        Assert.Equal([2], grades.GetHelperCustomGroupList(2, 5)!.Select(grade => grade.Id));
        // The rows follow the pool numbers asked for: pool 2 gives row 2, pool 1 gives rows 1 and
        // 3, and the unknown pool 9 adds nothing.
        Assert.Equal([2, 1, 3], helpers.GetHelperGachaDatas([2, 1, 9]).Select(row => row.Id));
    }

    [Fact]
    public async Task A_second_load_empties_pools_but_keeps_grades_that_are_gone()
    {
        var (pools, grades) = (new HeroGachaRepository(), new HeroGachaGroupRepository());
        // One text serves both repositories, since its row has a pool number and a group number.
        // The second pass replaces 7 by 8.
        foreach (string file in new[] { "Id,GachaNum,GachaGroupId\n1,7,7", "Id,GachaNum,GachaGroupId\n1,8,8" })
        {
            var files = new MemoryFileProvider { OtherFiles = file };
            await pools.LoadAsync(files, 1, forcedRefresh: true, CancellationToken.None);
            await grades.LoadAsync(files, 1, forcedRefresh: true, CancellationToken.None);
        }

        // After the reload pool 7 is still known but empty, so the result is an empty list, not
        // the null of a pool that was never seen. The grade lookup still returns its old row.
        Assert.Empty(pools.GetHeroGachaDatasByGachaNum(7)!);
        Assert.Single(grades.GetListByGroupId(7)!);
    }
}
