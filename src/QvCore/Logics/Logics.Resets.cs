using QvCore.Models;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvCore.Logics;

/// <content>Starting a hero afresh.</content>
public static partial class Logics
{
    /// <summary>Each is null where there is nothing to turn back.</summary>
    public static class Resets
    {
        public static HeroReset? OfLevel(MetaTableService tables, UnitData unit, int level) =>
            level < 2 ? null : Of(tables.ResetCostRepository.GetResetLevelData(unit.BirthGrade, level));

        /// <summary>What was paid follows from the number of steps alone. The rows count them from the usual number of skills on, and a hero may have another.</summary>
        public static HeroReset? OfSkills(MetaTableService tables, UnitData unit, int[] levels)
        {
            int steps = levels.Sum(level => level - 1);
            if (steps < 1) return null;
            int first = tables.ResetCostRepository.GetFirstSkillLevel(unit.BirthGrade, unit.ClassType);
            return Of(tables.ResetCostRepository.GetResetSkillData(unit.BirthGrade, unit.ClassType, first + steps));
        }

        /// <summary>All pieces together, for one fee.</summary>
        public static HeroReset? OfEquipment(MetaTableService tables, UnitData unit, int[] levels)
        {
            if (!levels.Any(level => level > 0)) return null;
            // Each class has three kinds of row, in the order of the pieces.
            CostEnum weapon = Array.Find(
                Enum.GetValues<CostEnum>(), kind => kind >= CostEnum.EquipmentResetAttackerWeapon && ResetCostRepository.ToClassType(kind) == unit.ClassType);
            if (weapon == CostEnum.Undefined) return null;
            var pieces = Enumerable.Range(0, levels.Length).Where(piece => levels[piece] > 0);
            return new HeroReset(Growth.GetEquipmentResetFee(tables.ConstantRepository), Sum(pieces.SelectMany(
                piece => tables.ResetCostRepository.GetResetEquipmentData(unit.BirthGrade, weapon + piece, levels[piece]).Acquires)));
        }

        private static HeroReset Of(ResetCostData row) => new(Growth.GetResetFee(row), Sum(row.Acquires));

        private static List<Price> Sum(IEnumerable<ResetCostData.AcquireItem> entries) =>
        [
            .. entries.Where(entry => entry.Type != RewardType.Undefined && entry.Amount > 0)
                .GroupBy(entry => (entry.Type, entry.Id)).OrderBy(same => same.Key.Id)
                .Select(same => new Price(same.Key.Type, same.Key.Id, same.Sum(entry => (long)entry.Amount))),
        ];
    }
}
