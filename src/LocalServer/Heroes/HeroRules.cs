using QvApiModels.Hero;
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
    public static HeroInventoryUnitWithCostume Copy(HeroInventoryUnitWithCostume hero) => CopyAs<HeroInventoryUnitWithCostume>(hero);

    public static THero CopyAs<THero>(HeroInventoryUnitWithCostume hero) where THero : HeroInventoryUnitWithCostume, new() => new()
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
}
