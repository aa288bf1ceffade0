using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The tables of the legend draws.</summary>
public sealed class LegendGachaGroupRepository : QvDictRepository<LegendGachaGroupData, int>
{
    public override string TableFileName => "legend_gacha_group_data";

    protected override int KeySelector(LegendGachaGroupData row) => row.Id;
}
