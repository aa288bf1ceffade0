/*
 * Reads status_effect_function_data and keys it by a string Id, while the status effects
 * themselves have numbers as keys.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What status effects do.</summary>
public sealed class StatusEffectFunctionRepository : QvDictRepository<StatusEffectFunctionData, string>
{
    public override string TableFileName => "status_effect_function_data";

    protected override string KeySelector(StatusEffectFunctionData row) => row.Id;
}
