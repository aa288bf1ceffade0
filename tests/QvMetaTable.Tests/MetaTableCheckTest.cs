namespace QvMetaTable.Tests;

public class MetaTableCheckTest
{
    private readonly MemoryFileProvider _files = new() { OtherFiles = "" };

    [Fact]
    public async Task Every_broken_file_is_listed()
    {
        _files.Files["unit_data"] = "Id\n9999999999";
        _files.Files["hero_data"] = "Key\n9999999999";
        _files.Files["npc_spine_data"] = "Id\n9999999999";

        List<string> findings = await MetaTableCheck.Run(_files, new MemoryFileProvider());

        Assert.Equal(4, findings.Count);
        Assert.Equal("system_string_data.csv is missing.", findings[^1]);
    }

    [Fact]
    public async Task Rows_are_checked_against_the_tables_of_the_client()
    {
        _files.Files["npc_spine_data"] = "Id,ResourceName\n7,a.b";
        _files.Files["helper_spine_data"] = "Id\n1";
        _files.Files["helper_data"] = "Id,SpineId,UnitDialogScriptId\n3,1,talk\n4,2,";

        string findings = string.Concat(await MetaTableCheck.Run(_files, _files));

        Assert.Contains("npc_spine_data\nID : 7\nNpcSpineViewData ResourceName cannot contains '.' : a.b\n", findings);
        Assert.Contains("helper_data\nID : 3\nunitScriptGroupData not exist. check UnitDialogScriptId talk\n", findings);
        Assert.Contains("ID : 4\nhelperSpineData not exist. check SpineId 2\nunitScriptGroupData not exist", findings);
    }

    [Fact]
    public async Task What_shops_sell_must_exist_and_packages_must_not_be_given_away()
    {
        _files.Files["item_data"] = "Id\n5";
        _files.Files["advent_shop_product_data"] = "Id,GoodsType,GoodsId,GoodsAmount\n1,Item,5,1\n2,Item,6,1";
        _files.Files["event_trade_shop_data"] = "Id,ProductType,ProductId,ProductAmount\n1,Item,5,1\n2,Item,5,0";
        _files.Files["package_shop_data"] = "Id,PriceType,PriceAmount\n1,Free,\n2,Currency,5\n3,Currency,";

        List<string> findings = await MetaTableCheck.Run(_files, _files);

        Assert.Contains("advent_shop_product_data\nID : 2\nItem 6 이 존재하지 않습니다.\n\n", findings);
        Assert.Contains("event_trade_shop_data\nID : 2\nProductAmount 개수가 유효하지 않습니다. 0\n\n", findings);
        Assert.Contains("package_shop_data\nID : 3\nPriceAmount is missing.\n\n", findings);
    }

    [Fact]
    public async Task A_battle_is_tried_out_with_all_its_waves()
    {
        _files.Files["unit_formation_data"] = "Id,Count\n5,2";
        _files.Files["advent_data"] = "Id,MainBoss,TotalWave,W1FormationId,W2FormationId\n1,W1M1Unit,1,5,\n2,W1M1Unit,2,5,6\n3,W9M1Unit,1,5,";

        string findings = string.Concat(await MetaTableCheck.Run(_files, _files));

        Assert.DoesNotContain("advent_data\nID : 1\n", findings);
        Assert.Contains("advent_data\nID : 2\n", findings);
        Assert.Contains("advent_data\nID : 3\nCan't Found MainBossColumn. MainBoss : W9M1Unit", findings);
    }

    [Fact]
    public async Task A_row_that_replaces_an_earlier_one_is_named()
    {
        _files.Files["unit_formation_data"] = "Id\n5\n6\n5";

        Assert.Contains("unit_formation_data.csv row 4: the key '5' stands in an earlier row as well.\n", await MetaTableCheck.Run(_files, _files));
    }

    [Fact]
    public async Task A_setting_that_the_game_reads_must_be_there()
    {
        _files.Files["constant_data"] = "Id,Value\nMaxGuildMember,30\nFastAutoReward_MaxCount,2\nFastAutoReward_Cost_Count1,10";

        List<string> findings = await MetaTableCheck.Run(_files, _files);

        Assert.Contains("constant_data: HeroBaseMaxLevelStar6 is missing.", findings);
        Assert.Contains("constant_data: FastAutoReward_Cost_Count2 is missing.", findings);
        Assert.DoesNotContain("constant_data: FastAutoReward_Cost_Count1 is missing.", findings);
        Assert.DoesNotContain("constant_data: MaxGuildMember is missing.", findings);
    }
}
