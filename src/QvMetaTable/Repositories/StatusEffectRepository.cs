/*
 * Reads status_effect_data and keys it by a number; what the effects do stands in
 * StatusEffectFunctionRepository.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The buffs and debuffs.</summary>
public sealed class StatusEffectRepository : QvDictRepository<StatusEffectData, int>
{
    public override string TableFileName => "status_effect_data";

    protected override int KeySelector(StatusEffectData row) => row.Id;
}
