/*
 * Builds a loaded MetaTableService from CSV text in memory for the other tests. Load copies the
 * default tables into a file provider, lays the caller's replacements over them and loads the
 * service. AssertReported goes through Load and then Check, which runs the verification of a
 * single table and strips the table name from its report. The default rows refer to each other by
 * id, so a change to one table can upset the checks of another.
 */
using QvMetaTable.Base;
using QvMetaTable.Interface;

namespace QvMetaTable.Tests;

/// <summary>A handful of rows that refer to each other and pass every check. A test replaces the tables that it is about.</summary>
internal static class SmallWorld
{
    /// <summary>
    /// Load only reads this dictionary, so one test's replacements cannot reach another. The ids
    /// must stay in step: helper 1, for instance, needs boost 1, which needs the function set
    /// "set", which names "skill" and "status". The braces in string_data are literal text, as
    /// these strings are not interpolated.
    /// </summary>
    private static readonly Dictionary<string, string> Tables = new()
    {
        ["string_data"] = "Id,Kor,Eng\ntext,{0},{0}\ntwo,{0}{1},{0}{1}",
        ["item_data"] = "Id,Category\n1,\n2,Costume",
        ["currency_data"] = "Id\n1\n9100019",
        ["ap_currency_data"] = "Id\n1",
        ["reward_data"] = "Id,ProvideType,RewardType1,RewardId1,RewardCount1\n1,Multiply,Item,1,1\n2,None,,,\n3,None,UserExp,1,1",
        ["unit_data"] = "Id,StrName,StrNameAwaken,NormalCostumeId,SoulStoneId\n1,text,text,1,1",
        ["unit_stat_data"] = "Id,MinAtk\n1,1",
        ["unit_costume_data"] = "Id,UnitId,CostumeType\n1,1,Normal\n2,1,Awaken",
        ["helper_data"] = "Id,BoostId1,BoostCapacity1,BoostId2,BoostCapacity2,BoostId3,BoostCapacity3,BonusBlockId,StrName,GetCurrencyId,Value,StrDesc\n"
            + "1,1,1,1,1,1,1,1,text,1,1,text",
        ["boost_data"] = "Id,FunctionSet\n1,set",
        ["bonus_block_data"] = "Id\n1",
        ["function_set_data"] = "Id,Function1,Function2\nset,skill,status",
        ["function_fx_data"] = "Id\nfx",
        ["skill_function_data"] = "Id,FxId,SE1ID\nskill,fx,1",
        ["status_effect_function_data"] = "Id,FxId\nstatus,fx",
        ["status_effect_data"] = "Id,FunctionSet\n1,set",
        ["campaign_data"] = "Id,ClearRewardId,AutoRewardId,WBM1Unit\n1,1,1,1\n2,1,1,1",
        ["expedition_data"] = "Id,ExpeditionRewardId,CampaignIdStart,CampaignIdEnd\n1,1,1,2",
        ["expedition_area_data"] = "Id\n1",
        ["expedition_reward_data"] = "Id,RewardType,RewardId\n1,Item,1",
        ["sky_island_data"] = "Id,ApCurrencyId,MinStageId,MaxStageId\n1,1,501,501",
        ["sky_island_stage_data"] = "Id,IslandType,ClearRewardId\n501,Gold,1\n503,Ruin,1",
        ["tower_conditions_victory_data"] = "Id,VictoryConditionsStr\n1,text",
        ["flea_market_customer_data"] = "Id\n1",
        ["guild_raid_boss_data"] = "Id,RaidBossId,EndLevel\n1,1,1",
        ["guild_raid_boss_list_data"] = "Id,RewardGroupId\n1,1",
        ["guild_raid_reward_group_data"] = "Id,RewardGroupId,Level,RewardId\n1,1,1,1\n2,1,3,9",
        ["helper_gacha_custom_data"] = "Id,CustomGroupId,HelperId\n1,1,1",
        ["helper_gacha_group_data"] = "Id,GachaGroupId,CustomGroupId,Rate,GachaNum\n1,1,1,1,1",
        ["helper_gacha_data"] = "Id,GachaNum,GachaType,Rate\n1,1,CustomHelper,1",
        ["advent_field_data"] = "Id,GroupNum,FieldType,MainBossType\n1,1,Circus,Normal\n2,1,Circus,Elite\n3,1,Shaman,Normal\n4,1,Witch,Raid",
    };

    /// <summary>Loads the world, with other contents for some of its tables.</summary>
    public static async Task<MetaTableService> Load(params (string Table, string Csv)[] replaced)
    {
        // A table without an entry of its own gets this bare header and so has no rows.
        var files = new MemoryFileProvider { OtherFiles = "Id" };
        foreach ((string table, string csv) in Tables)
            files.Files[table] = csv;
        // This must run after the defaults, because the later assignment wins. A replacement swaps
        // the whole table, so default rows that are still needed have to be repeated in it.
        foreach ((string table, string csv) in replaced)
            files.Files[table] = csv;
        var service = new MetaTableService(files);
        await service.LoadAsync(1);
        return service;
    }

    /// <summary>What the check of a table reports, without the name of the table.</summary>
    public static string Check(MetaTableService service, string table)
    {
        // Single throws unless exactly one repository has this table name, so a misspelt name
        // fails at once. The table must also support IVerify, or the cast below throws.
        IRepository repository = service.Repositories.Single(repository => repository.TableFileName == table);
        (bool success, string report) = ((IVerify)repository).Verify(service);
        // The report starts with the table name and one separating character: for item_data the
        // first 10 characters are cut off.
        string findings = report[(table.Length + 1)..];
        // Success and an empty list of findings must go together; a check that fails without
        // saying why is caught here.
        Assert.Equal(findings == "", success);
        return findings;
    }

    /// <summary>Expects that a table of this content is reported so. The findings have | for the end of a line.</summary>
    public static async Task AssertReported(string table, string csv, string findings)
    {
        MetaTableService service = await Load((table, csv));
        // "a|b" expects two lines. Line ends are trimmed from the report only, so the expected
        // text must not finish with a bar.
        Assert.Equal(findings.Replace('|', '\n'), Check(service, table).TrimEnd('\n'));
    }
}
