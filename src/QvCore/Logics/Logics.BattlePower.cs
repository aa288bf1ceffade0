/*
 * Sums up a hero's strength as a weighted total of attack, defence, health and skills. The
 * overload that takes a hero looks up its unit and stat rows, turns its skill and equipment levels
 * into plain arguments and rounds the result up; the longer overload does the arithmetic with
 * weights from the constant table. SumEquipment supplies what the gear adds to one stat and walks
 * the gear anew for each stat. Nothing is kept between calls.
 */
using QvApiModels.Hero;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvCore.Logics;

/// <content>The number that sums up how strong a hero is.</content>
public static partial class Logics
{
    private const int MaxSkillLevel = 9;

    /// <summary>The number for a hero as the game keeps it, whole. A hero whom the tables do not know has none.</summary>
    /// <param name="fateBuffs">What the owner's fates add.</param>
    public static int GetBattlePower(MetaTableService tables, HeroInventoryUnit hero, IReadOnlyDictionary<GlobalBuffType, float>? fateBuffs)
    {
        if (tables.UnitRepository.Get(hero.UnitMetaId) is not { } unit || tables.UnitStatRepository.Get(unit.StatId) is not { } stats) return 0;
        // Place 0 is the active skill, places 1 and 2 are the passive ones. A missing or short
        // list gives level 0 for the places it lacks.
        int[] skills = hero.SkillLevels ?? [];
        return (int)MathF.Ceiling(GetBattlePower(
            tables.ConstantRepository, (int)unit.BirthGrade, hero.Level, hero.PromoteCount, hero.IsAwaken, stats,
            skills.ElementAtOrDefault(0), skills.ElementAtOrDefault(1), skills.ElementAtOrDefault(2), equipmentSkillCount: 0,
            EquipmentIds(unit, hero.EquipLevels ?? [], tables.EquipmentLvRepository), tables.EquipmentReinforceRepository, fateBuffs));
    }

    public static float GetBattlePower(
        ConstantRepository constantRepository,
        int birthGrade,
        int level,
        int promoteCount,
        bool isAwaken,
        UnitStatData statData,
        int activeSkillLevel,
        int passiveSkill1Level,
        int passiveSkill2Level,
        int equipmentSkillCount,
        int[]? equipmentReinforceIds,
        EquipmentReinforceRepository? equipmentReinforceRepository,
        IReadOnlyDictionary<GlobalBuffType, float>? globalBuffValues = null)
    {
        // Stat rows hold rates in thousandths, so 1500 means 1.5. For rates only the percent part
        // of the gear counts; its constant part is left out.
        float criticalDamage = Equipment(EquipmentStat.CriticalDamageRate).Percent + ((statData.CriticalDamageRateF3 * 0.001f) + Promotion("CriDmg"));
        float criticalChance = Equipment(EquipmentStat.CriticalRate).Percent + ((statData.CriticalChanceRateF3 * 0.001f) + Promotion("CriRate"));
        // The factor is the average gain from critical hits: damage 1.5 at a chance of 0.2 gives
        // (0.5 * 0.2) + 1 = 1.1.
        float attack = Whole(EquipmentStat.Attack, "Atk", GetAtkPerLevel(statData, level), GlobalBuffType.AllHeroATKIncrese)
            * (((criticalDamage - 1) * criticalChance) + 1)
            * Constant("Atk");

        float dodge = Equipment(EquipmentStat.DodgeRate).Percent + (statData.DodgeRateF3 * 0.001f);
        float defence = Constant("Def")
            * (Whole(EquipmentStat.Defense, "Def", GetDefPerLevel(statData, level), GlobalBuffType.AllHeroDEFIncrese) * (dodge + 1));

        float health = Whole(EquipmentStat.MaxHP, "Hp", GetHPPerLevel(statData, level), GlobalBuffType.AllHeroMaxHPIncrese) * Constant("Hp");

        float skills = (activeSkillLevel <= MaxSkillLevel ? Constant($"ActiveLevel{activeSkillLevel}") : 0)
            + Passive(passiveSkill1Level)
            + Passive(passiveSkill2Level)
            + (isAwaken ? Constant("Awaken") : 0)
            + (Constant("EquipmentSkill") * equipmentSkillCount);
        // A grade outside the six stars gives 0, which drops the whole skill part and leaves
        // attack, defence and health.
        float grade = birthGrade is >= (int)BirthGrade.Star1 and <= (int)BirthGrade.Star6 ? Constant($"Star{birthGrade}") : 0;
        return attack + defence + health + (skills * grade);

        float Constant(string name) => constantRepository.GetFloat("ConstFactorCombatPower" + name);

        // GetPromoteStat counts as percent for one promotion: 5 with three promotions gives 0.15.
        float Promotion(string name) => (float)(GetPromoteStat(constantRepository, name) * promoteCount) * 0.01f;

        float Passive(int skillLevel) => skillLevel is >= 1 and <= MaxSkillLevel ? Constant($"Passive{skillLevel}") : 0;

        (float Constant, float Percent) Equipment(EquipmentStat stat) => SumEquipment(stat, equipmentReinforceIds, equipmentReinforceRepository);

        // Promotion and gear percent multiply each other, while the gear's constant and the buff
        // are added flat afterwards. A level value of 1000 with promotion 0.5, percent 0.25,
        // constant 50 and buff 30 gives 1000 * 1.5 * 1.25 + 80 = 1955. It is rounded up here,
        // before the caller applies rates and weights.
        float Whole(EquipmentStat stat, string name, float ofLevel, GlobalBuffType buff)
        {
            (float constant, float percent) = Equipment(stat);
            float buffValue = globalBuffValues != null && globalBuffValues.TryGetValue(buff, out float value) ? value : 0;
            return (int)MathF.Ceiling(buffValue + (constant + ((percent + 1) * ((Promotion(name) + 1) * ofLevel))));
        }
    }

    /// <summary>What the steps of a hero's gear add to one stat, the percent being a fraction.</summary>
    public static (float Constant, float Percent) SumEquipment(EquipmentStat stat, int[]? reinforceIds, EquipmentReinforceRepository? repository)
    {
        float constant = 0, percent = 0;
        if (reinforceIds == null || repository == null)
            return (constant, percent);

        foreach (int id in reinforceIds)
        {
            if (repository.Get(id) is not { } row)
                continue;
            // The first two slots hold thousandths and the third holds its value as it is: 250
            // adds 0.25 from slot 1 but 250 from slot 3.
            Add(row.Stat1, row.ValueConfigType1, (float)(row.Value1F3 * 0.001));
            Add(row.Stat2, row.ValueConfigType2, (float)(row.Value2F3 * 0.001));
            Add(row.Stat3, row.ValueConfigType3, row.Value3);
        }

        return (constant, percent);

        void Add(EquipmentStat slotStat, ValueConfigType type, float value)
        {
            if (slotStat != stat)
                return;
            if (type == ValueConfigType.Percentage)
                percent += value;
            else if (type == ValueConfigType.Constant)
                constant += value;
        }
    }
}
