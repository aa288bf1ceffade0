using Game.Shell;
using QvApiModels.Hero;
using QvMetaTable.Defines;

namespace Game.Battle.Trials;

/// <summary>A hero or a monster of a test battle.</summary>
public sealed record UnitTestData
{
    /// <summary>Row of unit_data, or of monster_data.</summary>
    public required int MetaId { get; init; }

    public int Lv { get; init; } = 1;

    public int[] SkillLv { get; init; } = [1, 1, 1];

    public CostumeType CostumeType { get; init; }

    public int PromoteCnt { get; init; }

    public int[] EquipLv { get; init; } = [0, 0, 0];

    /// <summary>In how many turns an enemy first attacks.</summary>
    public int Turn { get; init; } = 1;

    /// <summary>The share of its full health that it begins with.</summary>
    public float Hp { get; init; } = 1;

    /// <summary>The share of its mana that it begins with.</summary>
    public float Mp { get; init; } = 1;

    /// <param name="id">Its own in its troop.</param>
    public T ToHero<T>(long id) where T : HeroInventoryUnitWithCostume, new() => new()
    {
        Id = id,
        UnitMetaId = MetaId,
        Level = Lv,
        PromoteCount = PromoteCnt,
        SkillLevels = SkillLv,
        EquipLevels = EquipLv,
        CostumeId = id,
        CostumeMetaId = GameService.Instance.MetaTableManager.UnitCostumeCustomRepository.Get(MetaId, CostumeType)?.Id ?? 0,
    };

    /// <summary>A value that the hero has with his level, his promotions and his equipment.</summary>
    public long GetStat(StatType type)
    {
        var hero = GameService.Instance.MetaTableManager.UnitRepository.GetOrThrow(MetaId);
        var (added, percent) = Services.Util.EquipStat(type, hero.EquipWeaponId, hero.EquipArmorId, hero.EquipAccessoryId, EquipLv);
        return Services.Util.TotalStat(type, hero.StatId, Lv, PromoteCnt, added, percent, 0, 0);
    }
}
