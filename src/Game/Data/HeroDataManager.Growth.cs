using QvApiModels.Hero;
using QvCore.Logics;
using QvCore.Models;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;

namespace Game.Data;

/// <content>Whether heroes can grow right now: the feature is open, there is a next step, and the player can pay for it.</content>
public sealed partial class HeroDataManager
{
    private const int EquipmentPieces = 3;

    public static bool IsContentsLock(ContentsType type) => !Managers.ContentUnlock.IsOpen(type);

    /// <summary>How much the player has of what a step of growth uses up.</summary>
    public static long GetSameItemCount(HeroConsumeType type, int id) => type switch
    {
        HeroConsumeType.Item or HeroConsumeType.SameHeroSoulStone or HeroConsumeType.SameHeroLegendPiece => Managers.Inventory.GetItemAmount(id),
        HeroConsumeType.Currency => Managers.Inventory.GetCurrencyAmount(id),
        _ => 0,
    };

    /// <summary>Whether the player has all of it. Null is a step that does not exist.</summary>
    public static bool CanPay(List<Price>? prices) =>
        prices != null && prices.TrueForAll(static price => Managers.Inventory.GetAmount(price.Type, price.Id) >= price.Amount);

    public bool CanLevelUp(int unitMetaId) => !IsContentsLock(ContentsType.LevelUp)
        && Find(unitMetaId) is var (hero, unit)
        && hero.Level < Logics.Growth.GetMaxLevel(AllTables, unit, hero.PromoteCount)
        && CanPay(Logics.Growth.GetLevelUpPrice(AllTables, unit, hero.Level, 1));

    public bool CanPromote(int unitMetaId) => !IsContentsLock(ContentsType.Promote)
        && Find(unitMetaId) is var (hero, unit)
        && hero.PromoteCount < Tables.HeroRepository.MaxPromoteCount((int)unit.BirthGrade)
        && CanPay(Logics.Growth.GetPromotePrice(AllTables, unit, hero.PromoteCount));

    public bool CanSkillReinforce(int unitMetaId) => !IsContentsLock(ContentsType.SkillUp)
        && Find(unitMetaId) is var (hero, unit)
        && GetHeroGradeSkillCount((int)unit.BirthGrade) > 0
        && GetTotalSkillLevel(hero.SkillLevels ?? []) < GetHeroGrowTypeMaxLv((int)unit.BirthGrade, GetSkillUpType(unit.ClassType))
        && CanPay(Logics.Growth.GetSkillUpPrice(AllTables, unit, hero.SkillLevels ?? [], 1));

    public bool CanEquipmentReinforce(int unitMetaId) => Enumerable.Range(0, EquipmentPieces).Any(index => CanEquipmentReinforce(unitMetaId, index));

    /// <param name="index">Weapon, armour or accessory.</param>
    public bool CanEquipmentReinforce(int unitMetaId, int index) => !IsContentsLock(ContentsType.Equip)
        && Find(unitMetaId) is var (hero, unit)
        && CanEquipmentReinforceIndex(hero, unit, index);

    /// <summary>Whether a hero can grow by more than levels.</summary>
    public bool CanHeroGrow(int unitMetaId) => CanPromote(unitMetaId) || CanSkillReinforce(unitMetaId) || CanEquipmentReinforce(unitMetaId);

    public bool CanHeroesGrow() => _heroes.Exists(hero => CanHeroGrow(hero.UnitMetaId));

    /// <inheritdoc cref="Logics.Growth.CanAskFor"/>
    public bool CanAskFor(QuestObject deed) => Logics.Growth.CanAskFor(AllTables, deed, _heroes);

    public bool HasPromotable() => _heroes.Exists(hero => CanPromote(hero.UnitMetaId));

    private static bool CanEquipmentReinforceIndex(HeroInventoryUnit hero, UnitData unit, int index)
    {
        int[] levels = hero.EquipLevels ?? [];
        if (index >= levels.Length || levels[index] == Tables.ConstantRepository.GetInt(ConstantKeys.EquipmentReleaseLevel)) return false;
        int step = Logics.EquipmentIds(unit, levels, Tables.EquipmentLvRepository)[index];
        return Tables.EquipmentReinforceRepository.Get(step) is { CurrencyAmount1: > 0 } row && CanPay(Logics.Growth.GetReinforcePrice(row));
    }

    private (HeroInventoryUnitWithCostume Hero, UnitData Unit)? Find(int unitMetaId) =>
        GetHeroInventoryUnitMetaId(unitMetaId) is { } hero && GetUnitData(unitMetaId) is { } unit ? (hero, unit) : null;
}
