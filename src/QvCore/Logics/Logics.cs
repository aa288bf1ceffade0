using QvCore.Models;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvCore.Logics;

/// <summary>
/// The formulas that the game and its server share. Columns that end in F3 are thousandths.
/// The grouping of the terms is part of the result, because each step rounds.
/// </summary>
public static partial class Logics
{
    public static long GetHPPerLevel(UnitStatData data, int level) => GrowWithLevel(data.MinHp, data.LevelupHpRateF3, level);

    public static long GetAtkPerLevel(UnitStatData data, int level) => GrowWithLevel(data.MinAtk, data.LevelupAtkRateF3, level);

    public static long GetDefPerLevel(UnitStatData data, int level) => GrowWithLevel(data.MinDef, data.LevelupDefRateF3, level);

    public static long GetMana(UnitStatData data) => data.MaxMana;

    public static long GetCriticalChanceRateF3(UnitStatData data) => data.CriticalChanceRateF3;

    public static long GetCriticalDamageRateF3(UnitStatData data) => data.CriticalDamageRateF3;

    public static long GetAccuracyRateF3(UnitStatData data) => data.AccuracyRateF3;

    public static long GetDodgeRateF3(UnitStatData data) => data.DodgeRateF3;

    /// <summary>
    /// The stat of a hero, on the screen and in battle. The constants are added as they are; <paramref name="equipStatPercent"/> is a fraction.
    /// </summary>
    public static long TotalStat(
        ConstantRepository constantRepository,
        StatType statType,
        UnitStatData unitStatData,
        int level,
        int promoteCount = 0,
        float equipStatConst = 0,
        float equipStatPercent = 0,
        float globalBuffValueConst = 0,
        float globalBuffValuePct = 0)
    {
        float value = statType switch
        {
            StatType.Hp => Grown(GetHPPerLevel(unitStatData, level), "Hp"),
            StatType.Atk => Grown(GetAtkPerLevel(unitStatData, level), "Atk"),
            StatType.Def => Grown(GetDefPerLevel(unitStatData, level), "Def"),
            StatType.Mp => ((equipStatPercent + 1) * unitStatData.MaxMana) + equipStatConst,
            StatType.CriChance => Critical(unitStatData.CriticalChanceRateF3, "CriRate"),
            StatType.CriDamage => Critical(unitStatData.CriticalDamageRateF3, "CriDmg"),
            StatType.Dodge => (equipStatPercent * 1000) + unitStatData.DodgeRateF3,
            StatType.Accuracy => (equipStatPercent * 1000) + unitStatData.AccuracyRateF3,
            _ => 0,
        };
        return (long)(value > 0 ? MathF.Ceiling(value) : MathF.Floor(value));

        float Grown(float stat, string name) =>
            ((equipStatPercent + 1) * ((((0.01f * GetPromoteStat(constantRepository, name)) * promoteCount) + 1) * stat))
            + equipStatConst + globalBuffValueConst;

        float Critical(float rateF3, string name) =>
            (equipStatPercent * 1000) + (((10f * GetPromoteStat(constantRepository, name)) * promoteCount) + rateF3) + globalBuffValuePct;
    }

    /// <summary>Adds up what the levels of the fates grant to all heroes.</summary>
    public static FateToBuffResult ConvertFateToBuff(FateLvRepository fateLvRepository, IEnumerable<int> fateLvDataIds)
    {
        var result = new FateToBuffResult();
        foreach (int id in fateLvDataIds)
        {
            FateLvData? row = fateLvRepository.Get(id);
            if (row == null)
            {
                result.ErrorMessage += $"[Guild/FateBuff/Error] Buff: - Fate:{id}\n";
                row = FindNearestLevel(fateLvRepository, id / 10);
            }

            if (row != null)
                result.Buffs[row.GlobalBuffType] = result.Buffs.GetValueOrDefault(row.GlobalBuffType) + row.GlobalBuffValue;
        }

        return result;
    }

    /// <summary>The steps of a unit's weapon, armour and accessory at the given levels.</summary>
    public static int[] EquipmentIds(UnitData unitData, int[] equipLevels, EquipmentLvRepository equipmentLvRepository)
    {
        int[] bases = [unitData.EquipWeaponId, unitData.EquipArmorId, unitData.EquipAccessoryId];
        int[] ids = new int[bases.Length];
        for (int i = 0; i < equipLevels.Length; i++)
            ids[i] = equipmentLvRepository.GetEquipmentId(bases[i], equipLevels[i]);
        return ids;
    }

    /// <summary>Exact, so that a client and a server never differ by one.</summary>
    private static long GrowWithLevel(int minimum, int rateF3, int level)
    {
        long thousandths = minimum * (1000 + ((long)rateF3 * (level - 1)));
        return thousandths > 0 ? (thousandths + 999) / 1000 : thousandths / 1000;
    }

    private static int GetPromoteStat(ConstantRepository constantRepository, string name) =>
        constantRepository.GetInt("HeroPromoteAddStat" + name);

    private static FateLvData? FindNearestLevel(FateLvRepository fateLvRepository, int groupNum)
    {
        FateLvData[] levels = [.. fateLvRepository.GetValues().Where(row => row.FateLvGroupNum == groupNum).OrderBy(row => row.Id)];
        return groupNum % 10 < levels.Length ? levels[0] : levels.LastOrDefault();
    }
}
