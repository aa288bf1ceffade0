/*
 * Holds the rows of legend_gacha_type_data by Id and hands them out as a new list that callers may
 * reorder.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The legend draws.</summary>
public sealed class LegendGachaTypeRepository : QvDictRepository<LegendGachaTypeData, int>
{
    public override string TableFileName => "legend_gacha_type_data";

    protected override int KeySelector(LegendGachaTypeData row) => row.Id;

    public List<LegendGachaTypeData> GetDatas() => [.. GetValues()];
}
