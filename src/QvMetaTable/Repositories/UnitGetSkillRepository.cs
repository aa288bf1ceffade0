using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The skills of units by skill level.</summary>
public sealed class UnitGetSkillRepository : QvDictRepository<UnitGetSkillData, int>
{
    public override string TableFileName => "unit_get_skill_data";

    protected override int KeySelector(UnitGetSkillData row) => row.Id;
}
