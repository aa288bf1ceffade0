using QvApiModels.InGameVerifier;
using QvCore.Custom;
using QvCore.Logics;
using QvCore.Models;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using Formulas = QvCore.Logics.Logics;
using ServerLeagueType = QvApiModels.League.LeagueType;

namespace QvCore.Tests.Logics;

public class LogicsTest
{
    private static readonly MetaTableService Tables = Load();

    private static readonly UnitStatData Stats = new()
    {
        MinHp = 1000,
        MinAtk = 100,
        MinDef = 50,
        LevelupAtkRateF3 = 10,
        CriticalChanceRateF3 = 200,
        CriticalDamageRateF3 = 1500,
        DodgeRateF3 = 100,
        AccuracyRateF3 = 900,
        MaxMana = 30,
    };

    [Theory]
    [InlineData(333, 10, 1, 333)]
    [InlineData(333, 10, 2, 337)] // 336.33
    [InlineData(1000, 7, 101, 1700)] // a float would make 1701 of it
    [InlineData(2_000_000_000, 100, 1001, 202_000_000_000)]
    public void A_stat_grows_with_the_level(int minimum, int rateF3, int level, long stat) =>
        Assert.Equal(stat, Formulas.GetHPPerLevel(new() { MinHp = minimum, LevelupHpRateF3 = rateF3 }, level));

    [Theory]
    [InlineData(StatType.Hp, 0, 20, 0.5f, 30, 0, 1550)]
    [InlineData(StatType.Atk, 2, 0, 0, 0, 0, 106)] // each promotion adds 3 %
    [InlineData(StatType.Mp, 2, 1, 0.1f, 5, 0, 34)]
    [InlineData(StatType.CriChance, 1, 0, 0.1f, 0, 25, 375)]
    [InlineData(StatType.CriDamage, 0, 0, 0, 9, 0, 1500)]
    [InlineData(StatType.Dodge, 1, 0, 0.05f, 9, 9, 150)]
    [InlineData(StatType.Accuracy, 0, 0, 0, 0, 0, 900)]
    [InlineData(StatType.Length, 0, 20, 0.5f, 30, 0, 0)]
    public void A_hero_has_a_total_of_each_stat(
        StatType type, int promotions, float equipment, float equipmentPercent, float buff, float buffPercent, long total) =>
        Assert.Equal(
            total,
            Formulas.TotalStat(Tables.ConstantRepository, type, Stats, 1, promotions, equipment, equipmentPercent, buff, buffPercent));

    [Fact]
    public void An_enemy_has_the_stats_of_a_hero_who_was_only_trained()
    {
        for (var type = StatType.Hp; type < StatType.Length; type++)
            Assert.Equal(Formulas.TotalStat(Tables.ConstantRepository, type, Stats, level: 3), new UnitStatCustomData(Stats).GetValue(type, 3));
    }

    [Theory]
    [InlineData(21, 1, 0, 21)]
    [InlineData(1, 1, 6, 1)]
    [InlineData(1, 120, 6, 127)] // 127.2: each minute's share of the bonus counts, though it is less than a coin
    [InlineData(2_000_000_000, 600, 36, 1_632_000_000_000)]
    public void The_flea_market_earns_with_its_bonus(int perMinute, int minutes, float bonus, long income) =>
        Assert.Equal(income, Formulas.FleaMarket.GetIncome(perMinute, minutes, bonus));

    [Theory]
    [InlineData(0, 0, 0, false, 265)] // attack 100 * 1.1, defence 50 * 1.1, a tenth of the health
    [InlineData(3, 1, 0, false, 265 + (2 * 10))] // skill points count as often as the grade says
    [InlineData(3, 1, 9, true, 265 + (2 * (10 + 7 + 100)))]
    [InlineData(3, 10, 10, false, 265)] // there is no tenth level
    public void Battle_power_sums_up_a_hero(int grade, int activeLevel, int passiveLevel, bool isAwaken, float power) =>
        Assert.Equal(power, GetPower(grade, activeLevel, passiveLevel, isAwaken, null, null), 0.001f);

    [Fact]
    public void Equipment_and_buffs_add_to_the_battle_power()
    {
        var buffs = new Dictionary<GlobalBuffType, float> { [GlobalBuffType.AllHeroDEFIncrese] = 10 };

        // Attack: (100 * 1.5 + 7) * 1.1 instead of 100 * 1.1; defence: 60 * 1.1 instead of 50 * 1.1. Nobody knows the step 99.
        Assert.Equal(265 + (57 * 1.1f) + 11, GetPower(0, 0, 0, false, [1, 99], buffs), 0.001f);
    }

    [Fact]
    public void Fates_become_buffs()
    {
        FateToBuffResult buffs = Formulas.ConvertFateToBuff(Tables.FateLvRepository, [10, 11, 20]);
        FateToBuffResult wrong = Formulas.ConvertFateToBuff(Tables.FateLvRepository, [10, 15, 77]);

        Assert.Equal((5f, 4f), (buffs.Buffs[GlobalBuffType.AllHeroATKIncrese], buffs.Buffs[GlobalBuffType.AllHeroDEFIncrese]));
        Assert.False(buffs.IsError);
        Assert.Equal(4f, wrong.Buffs[GlobalBuffType.AllHeroATKIncrese]);
        Assert.Equal("[Guild/FateBuff/Error] Buff: - Fate:15\n[Guild/FateBuff/Error] Buff: - Fate:77\n", wrong.ErrorMessage);
    }

    [Fact]
    public void Heroes_earn_growth_points()
    {
        var points = Tables.HeroGrowthPointRepository;

        Assert.Equal(10u, Formulas.GrowthPoint.GetGrowthPointOnFirstGetHero(points, BirthGrade.Star3));
        Assert.Equal([1, 6, 0, 0], new[] { 0, 5, 6, -1 }.Select(count => Formulas.GrowthPoint.GetGrowthPointOnPromote(points, BirthGrade.Star3, count)));
        Assert.Equal([10, 13, 31], new[] { 0, 2, 6 }.Select(count => Formulas.GrowthPoint.GetTotalGrowthPointPerHero(points, BirthGrade.Star3, count)));
        Assert.Throws<ArgumentOutOfRangeException>(() => Formulas.GrowthPoint.GetTotalGrowthPointPerHero(points, BirthGrade.Star3, 7));
        Assert.Throws<KeyNotFoundException>(() => Formulas.GrowthPoint.GetGrowthPointOnFirstGetHero(points, BirthGrade.Star1));
    }

    [Theory]
    [InlineData(VictoryCondition.Turn, InequalitySign.OrLess, 5, 5, 0, true)]
    [InlineData(VictoryCondition.Turn, InequalitySign.OrLess, 5, 6, 0, false)]
    [InlineData(VictoryCondition.Turn, InequalitySign.Same, 5, 5, 0, true)]
    [InlineData(VictoryCondition.Death, InequalitySign.OrMore, 1, 0, 0, true)] // nobody died
    [InlineData(VictoryCondition.Death, InequalitySign.OrMore, 1, 0, 1, false)]
    [InlineData(VictoryCondition.Death, InequalitySign.OrLess, 2, 0, 2, false)]
    [InlineData(VictoryCondition.Death, InequalitySign.OrLess, 2, 0, 3, true)]
    [InlineData(VictoryCondition.Death, InequalitySign.Same, 0, 0, 0, true)]
    [InlineData(VictoryCondition.Star, InequalitySign.OrLess, 4, 0, 0, true)]
    [InlineData(VictoryCondition.Star, InequalitySign.OrLess, 3, 0, 0, false)] // one of the heroes has four stars
    public void A_star_of_the_tower_has_a_condition(
        VictoryCondition condition, InequalitySign sign, int value, int turns, int deaths, bool isClear)
    {
        var row = new TowerConditionsVictoryData { VictoryCondition = condition, InequalitySign = sign, VictoryConditionValue = value };

        Assert.Equal(isClear, Formulas.ChallengeTower.IsClearCondition(row, [BirthGrade.Star3, BirthGrade.Star4], turns, deaths));
    }

    [Fact]
    public void A_finished_floor_has_stars_and_a_score()
    {
        var log = new InGameVerificationLog
        {
            Steps = [new() { CommandType = InputCommandType.SwapBlock }, new() { CommandType = InputCommandType.UseSkill }],
            MaxCombo = 1000,
            HealAmount = 30,
            DeathCount = 1,
        };

        var result = Formulas.ChallengeTower.GetClearStageResult(Tables, 1, [7], log, 2000);

        // Stars 100, turns 50 - 1 * 10, combo at its maximum of 80, healing 5 + 30 / 2, deck 2000 / 100.
        Assert.Equal(new(100 + 40 + 80 + 20 + 20, true, false, false), result);
        Assert.Equal(0u, Formulas.ChallengeTower.GetScoreClearTurn(Tables.ConstantRepository, 6));
        Assert.Throws<KeyNotFoundException>(() => Formulas.ChallengeTower.GetClearStageResult(Tables, 2, [7], log, 0));
    }

    [Fact]
    public void Leagues_and_equipment_are_found_for_the_server()
    {
        var unit = new UnitData { EquipWeaponId = 1, EquipArmorId = 1, EquipAccessoryId = 2 };

        Assert.Equal(3, Tables.LeagueWarRepository.GetIdByType(ServerLeagueType.SILVER)!.Id);
        Assert.Null(Tables.LeagueWarRepository.GetIdByType(ServerLeagueType.GOLD));
        Assert.Equal(3, Formulas.EquipmentIds(unit, [0, 1], Tables.EquipmentLvRepository).Length);
    }

    private static float GetPower(
        int grade, int activeLevel, int passiveLevel, bool isAwaken, int[]? equipment, Dictionary<GlobalBuffType, float>? buffs) =>
        Formulas.GetBattlePower(
            Tables.ConstantRepository,
            grade,
            level: 1,
            promoteCount: 0,
            isAwaken,
            Stats,
            activeLevel,
            passiveLevel,
            passiveSkill2Level: 0,
            equipmentSkillCount: 0,
            equipment,
            Tables.EquipmentReinforceRepository,
            buffs);

    private static MetaTableService Load()
    {
        var files = new MemoryFileProvider { OtherFiles = "" };
        files.Files["constant_data"] =
            """
            Id,Value
            HeroPromoteAddStatAtk,3
            HeroPromoteAddStatDef,0
            HeroPromoteAddStatHp,0
            HeroPromoteAddStatCriDmg,0
            HeroPromoteAddStatCriRate,5
            ConstFactorCombatPowerAtk,1
            ConstFactorCombatPowerDef,1
            ConstFactorCombatPowerHp,0.1
            ConstFactorCombatPowerActiveLevel0,0
            ConstFactorCombatPowerActiveLevel1,10
            ConstFactorCombatPowerPassive9,7
            ConstFactorCombatPowerAwaken,100
            ConstFactorCombatPowerEquipmentSkill,1
            ConstFactorCombatPowerStar3,2
            TowerRakinScoregVictoryConditions1,300
            TowerRakingMaxVictoryConditions,100
            TowerRakingBaseScoreClearTurn,50
            TowerRakingModificationScoreClearTurn,10
            TowerRakingMaxScoreClearTurn,60
            TowerRakingBaseScoreCombo,1
            TowerRakingModificationScoreCombo,2
            TowerRakingMaxScoreCombo,80
            TowerRakingBaseScoreHeal,5
            TowerRakingModificationScoreHeal,0.5
            TowerRakingMaxScoreHeal,70
            TowerRakingModificationScoreTeamPower,0.01
            TowerRakingMaxTeamPower,90
            """;
        files.Files["equipment_reinforce_data"] =
            "Id,Stat1,ValueConfigType1,Value1F3,Stat3,ValueConfigType3,Value3\n1,Attack,Percentage,500,Attack,Constant,7";
        files.Files["fate_lv_data"] =
            "Id,FateLvGroupNum,GlobalBuffType,GlobalBuffValue\n10,1,AllHeroATKIncrese,2\n11,1,AllHeroATKIncrese,3\n20,2,AllHeroDEFIncrese,4";
        files.Files["hero_growth_point_data"] =
            "BirthGrade,HeroFirst,HeroPromote1,HeroPromote2,HeroPromote3,HeroPromote4,HeroPromote5,HeroPromote6\nStar3,10,1,2,3,4,5,6";
        files.Files["tower_data"] = "Id,ConditionVictory1,ConditionVictory2,ConditionVictory3\n1,1,2,3";
        files.Files["tower_conditions_victory_data"] =
            "Id,VictoryCondition,VictoryConditionValue,InequalitySign\n1,Turn,1,Same\n2,Death,1,OrMore";
        files.Files["unit_data"] = "Id,BirthGrade\n7,Star3";
        files.Files["league_war_data"] = "Id,LeagueType\n1,None\n2,Bronze\n3,Silver\n4,Champion";

        var service = new MetaTableService(files);
        Task.Run(() => service.LoadAsync(1)).GetAwaiter().GetResult();
        return service;
    }
}
