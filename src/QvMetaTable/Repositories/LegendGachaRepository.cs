using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What legend draws can bring.</summary>
public sealed class LegendGachaRepository : QvDictRepository<LegendGachaData, int>
{
    public override string TableFileName => "legend_gacha_data";

    protected override int KeySelector(LegendGachaData row) => row.Id;
}
