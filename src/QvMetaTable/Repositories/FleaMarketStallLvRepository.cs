using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The levels of the stalls.</summary>
public sealed class FleaMarketStallLvRepository : QvDictRepository<FleaMarketStallLvData, int>
{
    private readonly RowGroups<FleaMarketStallLvData, int> _groups = new(level => level.StallLvGroupNum);

    public override string TableFileName => "flea_market_stall_lv_data";

    protected override int KeySelector(FleaMarketStallLvData row) => row.Id;

    public FleaMarketStallLvData? GetLvData(int groupNum, int level) => _groups.Get(groupNum)?.FirstOrDefault(row => row.StallLv == level);

    /// <summary>The buff of a stall at a level, as it is shown: 0.05 as 5 (percent). 0 for an unknown level.</summary>
    public float GetGlobalBuffValue(int metaId) => Get(metaId) switch
    {
        { ValueConfigType: ValueConfigType.Percentage } level => level.GlobalBuffValue * 100,
        { ValueConfigType: ValueConfigType.Constant } level => level.GlobalBuffValue,
        _ => 0,
    };

    protected override void Postprocess(IReadOnlyList<FleaMarketStallLvData> loaded)
    {
        base.Postprocess(loaded);
        _groups.Replace(Rows);
    }
}
