/*
 * Binds active_skill_data to its row type and has the inherited dictionary key the rows by Id.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The skills that units use.</summary>
public sealed class ActiveSkillRepository : QvDictRepository<ActiveSkillData, int>
{
    public override string TableFileName => "active_skill_data";

    protected override int KeySelector(ActiveSkillData row) => row.Id;
}
