/*
 * Reads skill_function_data and keys it by a string Id, unlike the passive skills, whose ids are
 * numbers.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What skills do.</summary>
public sealed class SkillFunctionRepository : QvDictRepository<SkillFunctionData, string>
{
    public override string TableFileName => "skill_function_data";

    protected override string KeySelector(SkillFunctionData row) => row.Id;
}
