using QvApiModels.Hero;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvCore.Logics;

/// <content>The points that a player earns by getting and promoting heroes.</content>
public static partial class Logics
{
    /// <summary>What a hero is worth in growth points, by birth grade and number of promotions.</summary>
    public static class GrowthPoint
    {
        public static uint GetGrowthPointOnFirstGetHero(HeroGrowthPointRepository growthPointRepository, BirthGrade birthGrade) =>
            growthPointRepository.GetOrThrow(birthGrade).HeroFirst;

        /// <summary>What the next promotion gives; 0 when there is none.</summary>
        public static uint GetGrowthPointOnPromote(HeroGrowthPointRepository growthPointRepository, BirthGrade birthGrade, int curPromoteCount)
        {
            uint[] points = PromotePoints(growthPointRepository.GetOrThrow(birthGrade));
            return curPromoteCount >= 0 && curPromoteCount < points.Length ? points[curPromoteCount] : 0;
        }

        /// <summary>All that a hero has given so far.</summary>
        public static uint GetTotalGrowthPointPerHero(HeroGrowthPointRepository growthPointRepository, BirthGrade birthGrade, int curPromoteCount)
        {
            HeroGrowthPointData row = growthPointRepository.GetOrThrow(birthGrade);
            uint total = row.HeroFirst;
            foreach (uint points in PromotePoints(row).AsSpan(0, curPromoteCount))
                total += points;
            return total;
        }

        /// <summary>What getting and promoting these heroes has earned in the growth ranking.</summary>
        public static int GetScore(MetaTableService tables, IEnumerable<HeroInventoryUnit> heroes) => heroes.Sum(hero =>
            (int)GetTotalGrowthPointPerHero(tables.HeroGrowthPointRepository, tables.UnitRepository.GetOrThrow(hero.UnitMetaId).BirthGrade, hero.PromoteCount));

        private static uint[] PromotePoints(HeroGrowthPointData row) =>
            [row.HeroPromote1, row.HeroPromote2, row.HeroPromote3, row.HeroPromote4, row.HeroPromote5, row.HeroPromote6];
    }
}
