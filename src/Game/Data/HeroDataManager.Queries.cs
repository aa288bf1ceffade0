using QvApiModels.Hero;
using QvCore.Logics;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Data;

/// <content>What the screens ask about heroes.</content>
public sealed partial class HeroDataManager
{
    private static MetaTableService AllTables => Tables.MetaTableService;

    public static UnitData? GetUnitData(int unitMetaId) => Tables.UnitRepository.Get(unitMetaId);

    /// <summary>What a step of growth costs.</summary>
    public static HeroData? GetHeroData(int grade, HeroGrowType type, int level) => Tables.HeroRepository.Get(grade, type, level);

    public static int GetHeroGrowTypeMaxLv(int grade, HeroGrowType type) => Tables.HeroRepository.MaxLevel(grade, type);

    /// <summary>How far a hero who was never promoted can be raised.</summary>
    public static int GetHeroPromoteBaseMaxLevel(int grade) => GetHeroPromoteMaxLevel(grade, 0);

    public static int GetHeroPromoteMaxLevel(int grade, int promoteCount) => Logics.Growth.GetMaxLevel(AllTables, (BirthGrade)grade, promoteCount);

    public static HeroGrowType GetSkillUpType(ClassType classType) => Logics.Growth.SkillFamilyOf(classType);

    /// <summary>Whether heroes of this birth grade have such a skill.</summary>
    public static bool IsCheckSkill(SkillPosition position, int grade) => position switch
    {
        SkillPosition.Active => grade > 0,
        SkillPosition.Passive1 or SkillPosition.PassiveAwake => grade > 2,
        SkillPosition.Passive2 => grade > 3,
        _ => false,
    };

    /// <summary>How many skills can be raised together.</summary>
    public static int GetHeroGradeSkillCount(int grade) => grade switch
    {
        > 3 => 3,
        3 => 2,
        _ => 0,
    };

    /// <summary>The skills with which a hero of this birth grade begins.</summary>
    public static int[] GetNewSkillLevels(int grade)
    {
        SkillPosition[] trained = [SkillPosition.Active, SkillPosition.Passive1, SkillPosition.Passive2];
        return [.. trained.Where(position => IsCheckSkill(position, grade)).Select(static _ => 1)];
    }

    /// <summary>How often the skills were raised.</summary>
    public static int GetTotalSkillLevel(int[] skillLevels) => skillLevels.Sum(static level => level - 1);

    /// <summary>The floor under a hero of this colour in a team.</summary>
    public static Color GetBottomColor(ColorType color) => Color.Parse(color switch
    {
        ColorType.Red => "#D45F5EFF",
        ColorType.Yellow => "#AB5B00FF",
        ColorType.Green => "#476330FF",
        ColorType.Blue => "#3F62BEFF",
        ColorType.Purple => "#84526CFF",
        _ => "#4F545AFF",
    });

    /// <summary>The light over a hero of this colour in a team.</summary>
    public static Color GetLightColor(ColorType color) => Color.Parse(color switch
    {
        ColorType.Red => "#D20000FF",
        ColorType.Yellow => "#B98800FF",
        ColorType.Green => "#008000FF",
        ColorType.Blue => "#0069C5FF",
        ColorType.Purple => "#AB0084FF",
        _ => "#000000FF",
    });

    public IReadOnlyList<HeroInventoryUnitWithCostume> GetHeroInventoryUnits() => _heroes;

    public HeroInventoryUnitWithCostume? GetHeroInventoryUnit(long slotId) => _heroes.Find(hero => hero.Id == slotId);

    public HeroInventoryUnitWithCostume? GetHeroInventoryUnitMetaId(int unitMetaId) => _heroes.Find(hero => hero.UnitMetaId == unitMetaId);

    public bool ContainsUnitMetaId(int unitMetaId) => GetHeroInventoryUnitMetaId(unitMetaId) != null;

    public List<HeroInventoryCostume> GetHeroInventoryCostumes() => [.. _costumes.Values];

    public HeroInventoryCostume? GetHeroInventoryCostumeMetaId(int metaId) => _costumes.GetValueOrDefault(metaId);

    public HeroInventoryCostume? GetHeroInventoryCostumeSlotId(long slotId) => _costumes.Values.FirstOrDefault(costume => costume.Id == slotId);

    public HeroInventoryCostume? GetHeroInventoryCostumeHeroSlotId(long heroSlotId) => _costumes.Values.FirstOrDefault(costume => costume.HeroSlotId == heroSlotId);

    /// <summary>The soul stones, or legend pieces, that went into a hero's promotions.</summary>
    public int GetHeroAccumulateCount(int unitMetaId)
    {
        if (GetHeroInventoryUnitMetaId(unitMetaId) is not { } hero || GetUnitData(unitMetaId) is not { } unit) return 0;
        var kind = unit.BirthGrade == BirthGrade.Star6 ? HeroConsumeType.SameHeroLegendPiece : HeroConsumeType.SameHeroSoulStone;
        int count = 0;
        for (int step = 1; step <= hero.PromoteCount; step++)
        {
            if (GetHeroData((int)unit.BirthGrade, HeroGrowType.Promote, step) is not { } row) return 0;
            count += row.Consumes.Where(cost => cost.Type == kind).Sum(static cost => cost.Amount);
        }

        return count;
    }

    /// <summary>How many more soul stones, or legend pieces, this hero's promotions can use than the player has. All others become guest coins.</summary>
    public long GetLackingStones(UnitData unit) => Math.Max(0, Logics.Growth.GetPromotionStones(AllTables, unit, GetHeroInventoryUnitMetaId(unit.Id)?.PromoteCount ?? 0)
        - Managers.Inventory.GetItemAmount(Logics.Growth.GetPromotionItemId(unit)));

    /// <summary>The player's points in the growth ranking.</summary>
    public int GetGrowthPointScore() => Logics.GrowthPoint.GetScore(AllTables, _heroes.Where(static hero => GetUnitData(hero.UnitMetaId) != null));
}
