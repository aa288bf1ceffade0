/*
 * Keys the growth point rows by BirthGrade instead of a numeric id, so a hero's birth grade is
 * itself the lookup key.
 */
using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The growth points of heroes.</summary>
public sealed class HeroGrowthPointRepository : QvDictRepository<HeroGrowthPointData, BirthGrade>
{
    public override string TableFileName => "hero_growth_point_data";

    protected override BirthGrade KeySelector(HeroGrowthPointData row) => row.BirthGrade;
}
