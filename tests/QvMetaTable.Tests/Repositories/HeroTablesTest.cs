/*
 * Checks the tables behind heroes: units and costumes, growth steps, reset costs, equipment steps,
 * fate levels and skill functions. Each test loads a SmallWorld service with small replacement
 * tables and queries one or two repositories. Much of what is pinned concerns missing data, where
 * some lookups answer null or 0 and others throw, in places with an exact message. The last test
 * differs: it changes a cloned row and checks that the stored row stays as it was.
 */
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Tests.Repositories;

public class HeroTablesTest
{
    [Fact]
    public async Task Heroes_are_found_by_what_they_are_made_from()
    {
        MetaTableService service = await SmallWorld.Load(
            ("unit_data", "Id,SoulStoneId,LegendPieceId\n1,11,\n2,,22"),
            ("unit_costume_data", "Id,UnitId,ItemId\n9,1,5\n3,2,6\n8,1,7"));

        Assert.Equal(1, service.UnitRepository.GetBySoulStoneId(11)!.Id);
        Assert.Equal(2, service.UnitRepository.GetByLegendPieceId(22)!.Id);
        // Soul stones and legend pieces are looked up separately: 11 is the soul stone of unit 1
        // and must not match as a legend piece.
        Assert.Null(service.UnitRepository.GetByLegendPieceId(11));
        // Unit 2 has an empty cell and unit 3 has no row; both give 0.
        Assert.Equal((11, 0, 0), (service.UnitRepository.GetSoulStoneId(1), service.UnitRepository.GetSoulStoneId(2), service.UnitRepository.GetSoulStoneId(3)));
        Assert.Equal([8, 9], service.UnitCostumeRepository.GetUnitCostumeDatas(1).Select(costume => costume.Id));
        Assert.Empty(service.UnitCostumeRepository.GetUnitCostumeDatas(4));
    }

    [Fact]
    public async Task Hero_growth_knows_its_steps_and_where_they_end()
    {
        // Level 60 stands before level 1, so a maximum taken from the last row would be wrong. The
        // header names only the second cost slot, which leaves Consumes[0] at None and puts the
        // Item cost into Consumes[1].
        MetaTableService service = await SmallWorld.Load(
            ("hero_data", "Key,Grade,CostEnum,Level,Type2,Amount2\n1,3,LevelUp,60\n2,3,LevelUp,1\n3,3,Promote,2,Item,5\n4,4,LevelUp,10"));
        var growth = service.HeroRepository;

        HeroData promotion = growth.Get(3, HeroGrowType.Promote, 2)!;
        Assert.Equal((3, HeroConsumeType.None, HeroConsumeType.Item, 5), (promotion.Key, promotion.Consumes[0].Type, promotion.Consumes[1].Type, promotion.Consumes[1].Amount));
        Assert.Null(growth.Get(3, HeroGrowType.Promote, 3));
        // Grade 4 has rows but no Promote row and gives 0, unlike grade 5, which has no rows and
        // throws further down.
        Assert.Equal((60, 1, 0), (growth.MaxLevel(3, HeroGrowType.LevelUp), growth.MaxPromoteCount(3), growth.MaxPromoteCount(4)));
        // The two messages tell a grade without this grow type from a grade that is missing
        // altogether.
        Assert.Equal("not found grow type Awaken grade 3", Assert.Throws<InvalidDataException>(() => growth.MaxLevel(3, HeroGrowType.Awaken)).Message);
        Assert.Equal("not found grade 5", Assert.Throws<InvalidDataException>(() => growth.MaxLevel(5, HeroGrowType.LevelUp)).Message);
        Assert.Throws<InvalidDataException>(() => growth.MaxPromoteCount(5));
    }

    [Fact]
    public async Task Resets_are_priced_by_grade_class_and_level()
    {
        MetaTableService service = await SmallWorld.Load((
            "reset_cost_data",
            "Key,Grade,CostEnum,Level,CostId,Type2,Id2\n1,Star5,EquipmentResetDefenderArmor,3,0,Item,7\n2,Star3,EquipmentResetDefenderArmor,3,0\n"
            + "3,Star5,LevelReset,10,9100004\n4,Star3,LevelReset,10,9100000\n5,Star3,SkillResetPuzzler,2,0\n6,Star3,SkillResetPuzzler,2,0"));
        var resets = service.ResetCostRepository;

        // Star1 has no equipment row and receives the Star5 row, key 1. A level reset has no such
        // fallback: the same grade throws there.
        Assert.Equal(1, resets.GetResetEquipmentData(BirthGrade.Star1, CostEnum.EquipmentResetDefenderArmor, 3).Key);
        Assert.Equal(2, resets.GetResetEquipmentData(BirthGrade.Star3, CostEnum.EquipmentResetDefenderArmor, 3).Key);
        // Rows 5 and 6 agree in grade, class and level, and the later one wins.
        Assert.Equal(6, resets.GetResetSkillData(BirthGrade.Star3, ClassType.Puzzler, 2).Key);
        Assert.Throws<KeyNotFoundException>(() => resets.GetResetLevelData(BirthGrade.Star1, 10));
        // The level cost is the CostId of row 3, the first LevelReset row, and not the 9100000 of
        // row 4.
        Assert.Equal((9100004, 0), (resets.GetLevelCostID(), resets.GetSkillCostID()));
        Assert.Equal((RewardType.Item, 7), (resets.Get(1)!.Acquires[1].Type, resets.Get(1)!.Acquires[1].Id));
    }

    [Theory]
    [InlineData(0, 100)]
    [InlineData(20, 120)]
    [InlineData(21, 0)]
    [InlineData(-1, 0)]
    public async Task Equipment_has_a_step_for_each_level(int level, int step)
    {
        // The level is the number at the end of the column name: level 20 reads EquipmentId20.
        // Levels below 0 or above 20 give 0 instead of throwing.
        MetaTableService service = await SmallWorld.Load(("equipment_lv_data", "Id,EquipmentId0,EquipmentId20\n1,100,120"));

        Assert.Equal(step, service.EquipmentLvRepository.GetEquipmentId(1, level));
    }

    [Fact]
    public async Task Fate_levels_come_in_the_order_of_their_ids()
    {
        MetaTableService service = await SmallWorld.Load((
            "fate_lv_data", "Id,FateLvGroupNum,FateActivateType1,FateActivateValue1,GlobalBuffValue\n102,10\n101,10,FateHeroPromote,2,1.5\n201,20"));

        Assert.Equal([101, 102], service.FateLvRepository.GetGroupDatas(10).Select(level => level.Id));
        Assert.Equal("FateLvData not found groupnum 30", Assert.Throws<InvalidDataException>(() => service.FateLvRepository.GetGroupDatas(30)).Message);
        // The whole text is compared, so renaming, reordering or dropping a field breaks this
        // test. The second activation slot is printed even though no column fills it.
        Assert.Equal(
            "Id: 101, FateLvGroupNum: 10, FateLv: 0, FateActivates: FateActivateType: FateHeroPromote, FateActivateValue: 2, FateActivateType: None, "
            + "FateActivateValue: 0, GlobalBuffType: None, GlobalBuffValue: 1.5, StrBuffTitle: , StrBuffBody: , RewardId: 0",
            service.FateLvRepository.Get(101)!.ToString());
    }

    [Fact]
    public async Task A_battle_changes_only_its_copy_of_a_skill_function()
    {
        MetaTableService service = await SmallWorld.Load(("skill_function_data", "Id,Value5,FunctionTarget,SE5ID\nskill,1,OwnAll,9"));
        SkillFunctionData stored = service.SkillFunctionRepository.Get("skill")!;

        // The stored row is shared through the repository, so a battle must change a clone;
        // otherwise its target and values would leak into later lookups.
        SkillFunctionData copy = stored.Clone();
        copy.SetTarget(FunctionTarget.EnemySelectedLR);
        // The index counts from zero, so 4 reaches Value5. The next call, with 5, must leave
        // Value5 at 2.
        copy.SetValue(4, 2);
        copy.SetValue(5, 3);

        Assert.Equal((FunctionTarget.OwnAll, 1f), (stored.FunctionTarget, stored.Value5));
        Assert.Equal((FunctionTarget.EnemySelectedLR, 2f, 9), (copy.FunctionTarget, copy.Value5, copy.SE5ID));
    }
}
