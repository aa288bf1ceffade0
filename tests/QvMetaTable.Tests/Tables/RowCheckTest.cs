/*
 * Checks the tables of units, skills, stages, towers and expeditions, first as a whole and then by
 * broken rows. The first test loads the small world unchanged and expects no findings. The theory
 * then gives SmallWorld.AssertReported one table's CSV and the exact findings, with | between
 * lines and || between rows. It leans on the first test: were the unchanged world unsound, a
 * finding could come from there instead of from the row under test.
 */
using QvMetaTable.Interface;

namespace QvMetaTable.Tests.Tables;

public class RowCheckTest
{
    /// <summary>
    /// If this fails along with cases of the theory, look here first, as their references lead into
    /// the same world.
    /// </summary>
    [Fact]
    public async Task A_sound_world_passes_every_check()
    {
        MetaTableService service = await SmallWorld.Load();

        // A clean table still reports its name on a line of its own, hence one line feed; a
        // finding would add more. Comparing success and count as a pair shows both when the test
        // fails. Tables without IVerify are passed over.
        foreach (IVerify table in service.Repositories.OfType<IVerify>())
            Assert.Equal((true, 1), (table.Verify(service).Success, table.Verify(service).Report.Count('\n')));
    }

    /// <summary>
    /// A check may depend on another field. AwakenCostumeId 9 goes unreported while CanAwaken is
    /// unset, and a diary's TypeReferenceId 9 matters for Helper but not for Common. A missing
    /// normal costume brings a second finding whose grade is blank, so the space at its end belongs
    /// to the text. In skill_function_data SE2ID 9 is reported and ends the row, leaving SE3ID 8
    /// unmentioned. The #REF! in tower_data is expected twice, in two wordings. The text named two
    /// has two placeholders where one is expected, and is reported for Eng and Kor separately.
    /// </summary>
    [Theory]
    [InlineData("unit_data", "Id,StrName,StrNameAwaken,NormalCostumeId,AwakenCostumeId\n7,text,none,9,9",
        "ID : 7|StrNameAwaken이 존재하지 않습니다. none|NormalCostumeId이 존재하지 않습니다. 9|NormalCostumeId이 기본 코스튬이지만 등급이 Normal이 아닙니다. "
        + "|SoulStoneId, LegendPieceId 둘다 0 입니다.")]
    [InlineData("unit_data", "Id,StrName,StrNameAwaken,NormalCostumeId,SoulStoneId,CanAwaken,AwakenCostumeId,StrDesc\n7,text,text,1,1,True,1,#REF!",
        "ID : 7|AwakenCostumeId이 각성 코스튬이지만 등급이 Awaken이 아닙니다. Normal|'StrDesc' 칼럼에 #REF! 문자열이 들어있습니다.")]
    [InlineData("unit_costume_data", "Id,UnitId,StrName\n7,9,#REF!", "ID : 7|유닛이 존재하지 않습니다. 9")]
    [InlineData("monster_data", "Id,StatId\n7,9", "ID : 7|StrName이 Null 입니다.|StatId이 존재하지 않습니다. 9")]
    [InlineData("hero_data", "Key,Grade,CostEnum,Level,Type1,Id1,Amount1,Type2,Id2,Amount2\n1,3,LevelUp,2,Currency,1,0\n2,3,LevelUp,1,Currency,1,0,Item,9,1",
        "Key : 2|유효하지 않은 Amount 입니다.|존재하지 않는 Item 입니다.")] // the last step may be free
    [InlineData("helper_data", "Id,BoostId1,BoostCapacity1\n7,1,1", "ID : 7|Boost2 boostData not exist")]
    [InlineData("active_skill_data", "Id\n7", "ID : 7|ActiveSkillData FunctionSet 이 Null입니다.|FunctionSetData  이 존재하지 않습니다.")]
    [InlineData("function_set_data", "Id,Function1,Function2,Function3\nset,status,a,b", "ID : set|FunctionSetData a이 존재하지 않습니다.")]
    [InlineData("skill_function_data", "Id,FxId,SE1ID\nskill,a,9", "ID : skill|FunctionFxData Fx가 존재하지 않습니다.|StatusEffectData 9가 존재하지 않습니다.")]
    [InlineData("skill_function_data", "Id,FxId,SE2ID\nskill,a,9", "ID : skill|FunctionFxData Fx가 존재하지 않습니다.")] // a first finding hides the slots from 2 on
    [InlineData("skill_function_data", "Id,SE2ID,SE3ID,LinkFunctionSet\nskill,9,8,a", "ID : skill|StatusEffectData 9가 존재하지 않습니다.")]
    [InlineData("game_mode_data", "GameMode,ContinueCurrencyId1,ContinueCurrencyId2\nAdvent,1,9",
        "GameMode : Advent|CurrencyData continueCurrencyIds 1가 존재하지 않습니다.")]
    [InlineData("starting_setting_data", "Category,Id,Amount\nHero,1,0\nAP,9,0\nItem,9,0",
        "ID : 9|Id이 존재하지 않습니다. Category Item Id 9|Id Amount가 0이하 입니다. Category Item Id 9")]
    [InlineData("reset_cost_data", "Key,Type1,Id1,Type2,Id2,Type3,Id3\n7,Currency,1,Hero,0,Hero,1001", "ID : 7|Type3 Id3 이 존재하지 않습니다.")]
    [InlineData("campaign_data", "Id,ClearRewardId,AutoRewardId,StrStage\n1,9,1,#REF!", "ID : 1|RewardData ClearReward가 존재하지 않습니다.")]
    [InlineData("campaign_data", "Id,ClearRewardId,AutoRewardId,TotalWave\n2,1,1,1\n3,1,2,2",
        "ID : 2|WB웨이브 유닛이 존재하지 않습니다.||ID : 3|ProvideType AutoReward 제공 타입은 Multiply 여야 합니다."
        + "|ExpeditionData가 존재하지 않습니다.|웨이브 유닛이 존재하지 않습니다.|WB웨이브 유닛이 존재하지 않습니다.")]
    [InlineData("tower_data", "Id,FirstRewardId,RepeatRewardId,ConditionVictory1,ConditionVictory2,BgmW1\n7,9,1,1,1,#REF!",
        "ID : 7|RewardData FirstRewardId not exist.|TowerConditionsVictoryData ConditionVictory3 존재하지 않습니다."
        + "|7 : BgmW1 에 #REF! 문자열이 들어있습니다.|'BgmW1' 칼럼에 #REF! 문자열이 들어있습니다.")]
    [InlineData("tower_conditions_victory_data", "Id,VictoryConditionValue,VictoryConditionsStr\n7,-1,two",
        "ID : 7|-1 VictoryConditionValue Invalid|'two' Invalid Arguement Count 2 in 'two' string_data 'Eng', Expected 1"
        + "|'two' Invalid Arguement Count 2 in 'two' string_data 'Kor', Expected 1")]
    [InlineData("sky_island_data", "Id,ApCurrencyId,MinStageId,MaxStageId\n7,1,501,503",
        "ID : 7|SkyIslandStageData SkyIslandStageId가 존재하지 않습니다.|SkyIslandStageData IslandType이 SkyIslandData와 다릅니다.")]
    [InlineData("advent_lobby_data", "Id,OperationGroupNum,EliteStageValue,NormalStageValue\n6,1,1,1\n7,1,1,2",
        "ID : 7|OperationGroupNum:1 해당하는 AdventMainBossType:Normal / Elite 종류가 부족합니다.")] // raid fields and repeated themes do not count
    [InlineData("expedition_data", "Id,ExpeditionArea,ExpeditionRewardId,CampaignIdStart,CampaignIdEnd\n7,9,9,2,3",
        "ID : 7|ExpeditionAreaData ExpeditionArea가 존재하지 않습니다.|CampaignData CampaignId가 존재하지 않습니다."
        + "|ExpeditionRewardData ExpeditionRewardId가 존재하지 않습니다.")]
    [InlineData("expedition_diary_data", "Id,RewardType,RewardId,DiaryType,TypeReferenceId\n6,Item,0,Common,9\n7,Helper,1,Helper,9",
        "ID : 7|지원하지 않는 타입입니다. Helper|HeroData DiaryType.Helper referenceId가 존재하지 않습니다.")]
    [InlineData("expedition_reward_data", "Id,RewardType,RewardId\n1,Currency,0", "ID : 1|CurrencyData가 존재하지 않습니다. 0")]
    public Task A_broken_row_is_reported(string table, string csv, string findings) => SmallWorld.AssertReported(table, csv, findings);
}
