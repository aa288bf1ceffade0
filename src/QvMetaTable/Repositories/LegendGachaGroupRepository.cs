using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The tables of the legend draws.</summary>
public sealed class LegendGachaGroupRepository : QvDictRepository<LegendGachaGroupData, int>
{
    private readonly RowGroups<LegendGachaGroupData, int> _groups = new(row => row.GachaGroupId);

    public override string TableFileName => "legend_gacha_group_data";

    protected override int KeySelector(LegendGachaGroupData row) => row.Id;

    /// <summary>The grades of a draw, or null when there are none.</summary>
    public IReadOnlyList<LegendGachaGroupData>? GetListByGroupId(int groupId) => _groups.Get(groupId);

    protected override void Postprocess(IReadOnlyList<LegendGachaGroupData> loaded)
    {
        base.Postprocess(loaded);
        _groups.Replace(loaded);
    }
}
