using Game.Shell;
using QvCore.Custom;
using QvCore.Logics;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Services;

/// <content>What a hero can do, as the screens of the lobby show it.</content>
public static partial class Util
{
    private static MetaTable.MetaTableManager Tables => GameService.Instance.MetaTableManager;

    /// <summary>A value of a hero with everything that raises it.</summary>
    public static long TotalStat(
        StatType type, int statId, int level, int promoteCount, float equipStatConst, float equipStatPercent, float globalBuffValueConst, float globalBuffValuePct) =>
        Tables.UnitStatRepository.Get(statId) is { } stats
            ? Logics.TotalStat(
                Tables.ConstantRepository, type, stats, level, promoteCount, equipStatConst, equipStatPercent, globalBuffValueConst, globalBuffValuePct)
            : 0;

    /// <summary>What the hero has without anybody's help.</summary>
    public static long UnitStat(StatType type, int statId, int level) =>
        Tables.UnitStatRepository.Get(statId) is { } stats ? new UnitStatCustomData(stats).GetValue(type, level) : 0;

    /// <summary>By how much everything together raises a value.</summary>
    public static float AddedStat(
        StatType type, int statId, int level, int promoteCount, float equipStatPercent, float equipStatConst, float globalBuffValueConst, float globalBuffValuePct) =>
        TotalStat(type, statId, level, promoteCount, equipStatConst, equipStatPercent, globalBuffValueConst, globalBuffValuePct) - UnitStat(type, statId, level);

    /// <summary>What the equipment adds to a value: a fixed part, and a share.</summary>
    public static (float Const, float Percent) EquipStat(StatType statType, int weaponId, int armorId, int accId, int[] lvs)
    {
        (float total, float share) = (0, 0);
        int[] slots = [weaponId, armorId, accId];
        for (int i = 0; i < lvs.Length; i++)
        {
            int equipment = Tables.EquipmentLvRepository.GetEquipmentId(slots[Math.Min(i, 2)], lvs[i]);
            (float added, float percent) = GetEquipStatValue(statType, Tables.EquipmentReinforceCustomRepository.Get(equipment).Stats);
            (total, share) = (total + added, share + percent);
        }

        return (total, share);
    }

    public static (float Const, float Percent) GetEquipStatValue(StatType heroStatType, EquipReinforceStatBundle[] stats)
    {
        var wanted = ConvertHeroStatTypeToEquipmentStat(heroStatType);
        var fitting = stats.Where(bundle => bundle.StatType == wanted).ToList();
        return (Sum(ValueConfigType.Constant), Sum(ValueConfigType.Percentage));

        float Sum(ValueConfigType type) => fitting.Where(bundle => bundle.ValueType == type).Sum(static bundle => bundle.Value);
    }

    /// <summary>What the fates add to a value.</summary>
    public static (float Const, float Percent) FateStat(StatType statType, IReadOnlyDictionary<GlobalBuffType, float>? buffs)
    {
        return (Value(true), Value(false));

        float Value(bool constant) => buffs?.GetValueOrDefault(GetGlobalBuffConstType(statType, constant)) ?? 0;
    }

    public static GlobalBuffType GetGlobalBuffConstType(StatType statType, bool constant) => statType switch
    {
        StatType.Hp => constant ? GlobalBuffType.AllHeroMaxHPIncrese : GlobalBuffType.AllHeroMaxHPIncresePct,
        StatType.Atk => constant ? GlobalBuffType.AllHeroATKIncrese : GlobalBuffType.AllHeroATKIncresePct,
        StatType.Def => constant ? GlobalBuffType.AllHeroDEFIncrese : GlobalBuffType.AllHeroDEFIncresePct,
        _ => GlobalBuffType.None,
    };

    public static EquipmentStat ConvertHeroStatTypeToEquipmentStat(StatType statType) => statType switch
    {
        StatType.Hp => EquipmentStat.MaxHP,
        StatType.Atk => EquipmentStat.Attack,
        StatType.Def => EquipmentStat.Defense,
        StatType.CriChance => EquipmentStat.CriticalRate,
        StatType.CriDamage => EquipmentStat.CriticalDamageRate,
        StatType.Dodge => EquipmentStat.DodgeRate,
        StatType.Accuracy => EquipmentStat.AccuracyRate,
        _ => EquipmentStat.None,
    };

    /// <summary>What a value of equipment counts as. One that heroes do not have counts as attack.</summary>
    public static StatType ConvertEquipmentStatToHeroStatType(EquipmentStat stat) => stat switch
    {
        EquipmentStat.CurrentHP or EquipmentStat.MaxHP => StatType.Hp,
        EquipmentStat.Defense => StatType.Def,
        EquipmentStat.CriticalRate => StatType.CriChance,
        EquipmentStat.CriticalDamageRate => StatType.CriDamage,
        EquipmentStat.DodgeRate => StatType.Dodge,
        _ => StatType.Atk,
    };

    public static bool IsPercent(StatType statType) => statType is StatType.CriChance or StatType.CriDamage or StatType.Dodge or StatType.Accuracy;

    /// <summary>By what a field changes a value: 1 where it does not.</summary>
    public static float Stat(FieldUnitStatRateData data, StatType statType) => 1 + statType switch
    {
        StatType.Hp => data.FieldUnitStatRateHp,
        StatType.Atk => data.FieldUnitStatRateAtk,
        StatType.Def => data.FieldUnitStatRateDef,
        StatType.Mp => data.FieldUnitStatRateMaxMana,
        _ => 0,
    };
}
