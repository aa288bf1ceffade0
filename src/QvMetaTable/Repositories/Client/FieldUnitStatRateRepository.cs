using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories.Client;

/// <summary>How the battle fields change the heroes on them.</summary>
public sealed class FieldUnitStatRateRepository : QvDictRepository<FieldUnitStatRateData, StatRateType>
{
    public override string TableFileName => "field_unit_stat_rate_data";

    /// <summary>The fields that guild members may choose for a duel.</summary>
    public List<StatRateType> GetAvailableIDs() => [.. GetValues().Where(row => row.DuelList).Select(row => row.Id).Order()];

    protected override StatRateType KeySelector(FieldUnitStatRateData row) => row.Id;
}
