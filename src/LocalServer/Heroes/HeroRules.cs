using QvApiModels.Hero;
using QvCore.Logics;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Heroes;

/// <summary>What holds for every hero, a real player's or a made-up one's.</summary>
internal static class HeroRules
{
    public const int Pieces = 3;

    public static HeroInventoryUnitWithCostume Newborn(UnitData unit, long slotId, long now) => new()
    {
        Id = slotId,
        UnitMetaId = unit.Id,
        Level = 1,
        SkillLevels = [.. Enumerable.Repeat(1, unit.Passive2 != 0 ? 3 : unit.Passive1 != 0 ? 2 : 1)],
        EquipLevels = new int[Pieces],
        PassiveSkillIds = new int[Pieces],
        PassiveSkillLockedFlags = new bool[Pieces],
        CostumeMetaId = unit.NormalCostumeId,
        CreatedAt = now,
    };

    /// <summary>The hero as it is now, untouched by its later growth.</summary>
    public static HeroInventoryUnitWithCostume Copy(HeroInventoryUnitWithCostume hero) => new()
    {
        Id = hero.Id,
        UnitMetaId = hero.UnitMetaId,
        Level = hero.Level,
        PromoteCount = hero.PromoteCount,
        IsAwaken = hero.IsAwaken,
        SkillLevels = [.. hero.SkillLevels!],
        EquipLevels = [.. hero.EquipLevels!],
        PassiveSkillIds = [.. hero.PassiveSkillIds!],
        PassiveSkillLockedFlags = [.. hero.PassiveSkillLockedFlags!],
        BattlePower = hero.BattlePower,
        CreatedAt = hero.CreatedAt,
        CostumeId = hero.CostumeId,
        CostumeMetaId = hero.CostumeMetaId,
    };

    public static List<HeroInventoryUnitWithCostume> Best(IEnumerable<HeroInventoryUnitWithCostume> heroes) =>
        [.. heroes.OrderByDescending(hero => hero.BattlePower).Take(Roster.DeckSize)];

    /// <summary>The number that the client works out too.</summary>
    public static int PowerOf(MetaTableService tables, HeroInventoryUnit hero, IReadOnlyDictionary<GlobalBuffType, float> fateBuffs)
    {
        UnitData unit = tables.UnitRepository.GetOrThrow(hero.UnitMetaId);
        int[] skills = hero.SkillLevels!;
        return (int)MathF.Ceiling(Logics.GetBattlePower(
            tables.ConstantRepository, (int)unit.BirthGrade, hero.Level, hero.PromoteCount, hero.IsAwaken,
            tables.UnitStatRepository.GetOrThrow(unit.StatId),
            skills.ElementAtOrDefault(0), skills.ElementAtOrDefault(1), skills.ElementAtOrDefault(2), equipmentSkillCount: 0,
            Logics.EquipmentIds(unit, hero.EquipLevels!, tables.EquipmentLvRepository), tables.EquipmentReinforceRepository, fateBuffs));
    }

    /// <summary>What getting and promoting these heroes has earned in the growth ranking.</summary>
    public static int GrowthScore(MetaTableService tables, IEnumerable<HeroInventoryUnit> heroes) => heroes.Sum(hero =>
        (int)Logics.GrowthPoint.GetTotalGrowthPointPerHero(
            tables.HeroGrowthPointRepository, tables.UnitRepository.GetOrThrow(hero.UnitMetaId).BirthGrade, hero.PromoteCount));
}
