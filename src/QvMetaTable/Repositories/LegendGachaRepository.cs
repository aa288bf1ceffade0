/*
 * Keeps the rows of legend_gacha_data by Id and, beside that, grouped by GachaNum; Postprocess
 * rebuilds the groups from the rows just loaded.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What legend draws can bring.</summary>
public sealed class LegendGachaRepository : QvDictRepository<LegendGachaData, int>
{
    private readonly RowGroups<LegendGachaData, int> _pools = new(row => row.GachaNum);

    public override string TableFileName => "legend_gacha_data";

    protected override int KeySelector(LegendGachaData row) => row.Id;

    /// <summary>What a pool holds, or null when there is no such pool.</summary>
    public IReadOnlyList<LegendGachaData>? GetLegendGachaDatasByGachaNum(int gachaNum) => _pools.Get(gachaNum);

    /// <summary>
    /// Goes through the rows one by one rather than through the groups, and gives null when no row
    /// has both numbers.
    /// </summary>
    public LegendGachaData? GetLegendGachaDataByGachaId(int gachaNum, int gachaId) =>
        GetValues().FirstOrDefault(row => row.GachaNum == gachaNum && row.GachaId == gachaId);

    protected override void Postprocess(IReadOnlyList<LegendGachaData> loaded)
    {
        base.Postprocess(loaded);
        _pools.Refill(loaded);
    }
}
