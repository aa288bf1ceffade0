using QvApiModels.Hero;
using QvCore.Models;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvCore.Logics;

/// <content>How far heroes can grow, and what each step costs.</content>
public static partial class Logics
{
    /// <summary>Caps and prices of levels, promotions, awakening, skills, equipment and resets.</summary>
    public static class Growth
    {
        public static int GetMaxLevel(MetaTableService tables, UnitData unit, int promoteCount) => GetMaxLevel(tables, unit.BirthGrade, promoteCount);

        public static int GetMaxLevel(MetaTableService tables, BirthGrade birthGrade, int promoteCount)
        {
            int grade = (int)birthGrade;
            int allowed = tables.ConstantRepository.GetInt(ConstantKeys.HeroBaseMaxLevelStar(grade))
                + (promoteCount * tables.ConstantRepository.GetInt(ConstantKeys.HeroPromoteExpandLevel));
            return Math.Min(allowed, tables.HeroRepository.MaxLevel(grade, HeroGrowType.LevelUp));
        }

        /// <summary>How often the skills of the unit can be raised, all together.</summary>
        public static int GetMaxSkillUps(MetaTableService tables, UnitData unit) =>
            tables.HeroRepository.MaxLevel((int)unit.BirthGrade, SkillFamilyOf(unit.ClassType));

        /// <summary>
        /// Whether a mission can ask for this deed. Heroes stop growing one day, or wait for a promotion; all else can always be done.
        /// </summary>
        public static bool CanAskFor(MetaTableService tables, QuestObject deed, IEnumerable<HeroInventoryUnit> heroes)
        {
            return deed switch
            {
                QuestObject.HeroLevelUp => Any((hero, unit) => hero.Level < GetMaxLevel(tables, unit, hero.PromoteCount)),
                QuestObject.SkillUp => Any((hero, unit) => (hero.SkillLevels ?? []).Sum(static level => level - 1) < GetMaxSkillUps(tables, unit)),
                QuestObject.EquipUpgradeTry => Any((hero, unit) => Array.Exists(
                    EquipmentIds(unit, hero.EquipLevels ?? [], tables.EquipmentLvRepository), step => tables.EquipmentReinforceRepository.Get(step) is { CurrencyAmount1: > 0 })),
                _ => true,
            };

            bool Any(Func<HeroInventoryUnit, UnitData, bool> canGrow) => heroes.Any(hero => tables.UnitRepository.Get(hero.UnitMetaId) is { } unit && canGrow(hero, unit));
        }

        /// <summary>The price of so many levels beyond this one. Null, here and below, where the table has no such step.</summary>
        public static List<Price>? GetLevelUpPrice(MetaTableService tables, UnitData unit, int level, int steps) =>
            GetPrice(tables, unit, HeroGrowType.LevelUp, level, steps);

        public static List<Price>? GetPromotePrice(MetaTableService tables, UnitData unit, int promoteCount) =>
            GetPrice(tables, unit, HeroGrowType.Promote, promoteCount + 1, steps: 1);

        /// <summary>What promotions take of this hero alone: soul stones, or a legend's pieces.</summary>
        public static int GetPromotionItemId(UnitData unit) => unit.SoulStoneId != 0 ? unit.SoulStoneId : unit.LegendPieceId;

        /// <summary>How many of those all promotions beyond this one take.</summary>
        public static long GetPromotionStones(MetaTableService tables, UnitData unit, int promoteCount)
        {
            int id = GetPromotionItemId(unit);
            long stones = 0;
            for (; GetPromotePrice(tables, unit, promoteCount) is { } price; promoteCount++)
                stones += price.Where(part => part.Type == RewardType.Item && part.Id == id).Sum(static part => part.Amount);
            return stones;
        }

        public static List<Price>? GetAwakenPrice(MetaTableService tables, UnitData unit) => GetPrice(tables, unit, HeroGrowType.Awaken, 1, steps: 1);

        /// <param name="skillLevels">Those that the hero has. Each skill begins at 1.</param>
        public static List<Price>? GetSkillUpPrice(MetaTableService tables, UnitData unit, int[] skillLevels, int steps) =>
            GetPrice(tables, unit, SkillFamilyOf(unit.ClassType), skillLevels.Sum(level => level - 1), steps);

        /// <summary>The price of the step after this one, or of another passive skill, which has a row of its own. Empty at the last step.</summary>
        public static List<Price> GetReinforcePrice(EquipmentReinforceData step) => step.CurrencyAmount1 < 1
            ? []
            : [Price.Currency(step.Currency1, step.CurrencyAmount1), Price.Currency(step.Currency2, step.CurrencyAmount2)];

        /// <summary>The fee for resetting a hero's level or skills.</summary>
        public static Price GetResetFee(ResetCostData row) => Price.Currency(row.CostId, row.CostType == CostType.Free ? 0 : row.CostAmount);

        /// <summary>The fee for resetting all pieces of a hero's equipment.</summary>
        public static Price GetEquipmentResetFee(ConstantRepository constants) =>
            Price.Currency(constants.GetInt(ConstantKeys.ResetCostData_EquipCostId), constants.GetInt(ConstantKeys.ResetCostData_EquipCostAmount));

        /// <summary>The way in which the skills of a class grow.</summary>
        public static HeroGrowType SkillFamilyOf(ClassType type) => type switch
        {
            ClassType.Attacker => HeroGrowType.SkillUpAttacker,
            ClassType.Defender => HeroGrowType.SkillUpDefender,
            ClassType.Supporter => HeroGrowType.SkillUpSupporter,
            ClassType.Puzzler => HeroGrowType.SkillUpPuzzler,
            _ => HeroGrowType.SkillUpNone,
        };

        private static List<Price>? GetPrice(MetaTableService tables, UnitData unit, HeroGrowType way, int firstRow, int steps)
        {
            var prices = new List<Price>();
            for (int level = firstRow; level < firstRow + steps; level++)
            {
                if (tables.HeroRepository.Get((int)unit.BirthGrade, way, level) is not { } row) return null;
                foreach (HeroData.Consume cost in row.Consumes.Where(cost => cost.Type != HeroConsumeType.None)) Add(PriceOf(unit, cost));
            }

            return prices;

            void Add(Price price)
            {
                int same = prices.FindIndex(other => other.Type == price.Type && other.Id == price.Id);
                if (same < 0) prices.Add(price);
                else prices[same] = price with { Amount = price.Amount + prices[same].Amount };
            }
        }

        /// <summary>What a cost means for this unit: soul stones and legend pieces are the unit's own.</summary>
        public static Price PriceOf(UnitData unit, HeroData.Consume cost) => cost.Type switch
        {
            HeroConsumeType.Currency => Price.Currency(cost.Id, cost.Amount),
            HeroConsumeType.SameHeroSoulStone => Price.Item(unit.SoulStoneId, cost.Amount),
            HeroConsumeType.SameHeroLegendPiece => Price.Item(unit.LegendPieceId, cost.Amount),
            _ => Price.Item(cost.Id, cost.Amount),
        };
    }
}
