/*
 * Reads passive_skill_data and keys it by Id, adding no lookups of its own to those of the base
 * class.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The skills that work by themselves.</summary>
public sealed class PassiveSkillRepository : QvDictRepository<PassiveSkillData, int>
{
    public override string TableFileName => "passive_skill_data";

    protected override int KeySelector(PassiveSkillData row) => row.Id;
}
