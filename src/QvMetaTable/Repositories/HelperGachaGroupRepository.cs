using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The tables of the helper draws.</summary>
public sealed class HelperGachaGroupRepository : QvDictRepository<HelperGachaGroupData, int>
{
    private readonly RowGroups<HelperGachaGroupData, (int GachaGroupId, int CustomGroupId)> _groups = new(row => (row.GachaGroupId, row.CustomGroupId));

    public override string TableFileName => "helper_gacha_group_data";

    protected override int KeySelector(HelperGachaGroupData row) => row.Id;

    /// <summary>The grades of a draw for the helpers of a custom group, or null when there are none.</summary>
    public IReadOnlyList<HelperGachaGroupData>? GetHelperCustomGroupList(int groupId, int customGroupId) => _groups.Get((groupId, customGroupId));

    /// <summary>The grades of all draws for the helpers of a custom group.</summary>
    public List<HelperGachaGroupData> GetHelperGachaGroupDatas(int customGroupId) =>
        [.. GetValues().Where(row => row.CustomGroupId == customGroupId)];

    protected override void Postprocess(IReadOnlyList<HelperGachaGroupData> loaded)
    {
        base.Postprocess(loaded);
        _groups.Refill(loaded);
    }
}
