/*
 * Supplies the file name and the Id key for the party conditions, with no lookups beyond the
 * inherited ones.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What expeditions can ask of their party.</summary>
public sealed class ExpeditionBonusConditionRepository : QvDictRepository<ExpeditionBonusConditionData, int>
{
    public override string TableFileName => "expedition_bonus_condition_data";

    protected override int KeySelector(ExpeditionBonusConditionData row) => row.Id;
}
