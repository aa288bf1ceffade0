using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The tables of the hero draws.</summary>
public sealed class HeroGachaGroupRepository : QvDictRepository<HeroGachaGroupData, int>
{
    private readonly RowGroups<HeroGachaGroupData, int> _groups = new(row => row.GachaGroupId);

    public override string TableFileName => "hero_gacha_group_data";

    protected override int KeySelector(HeroGachaGroupData row) => row.Id;

    /// <summary>The grades of a draw, or null when there are none.</summary>
    public IReadOnlyList<HeroGachaGroupData>? GetListByGroupId(int groupId) => _groups.Get(groupId);

    protected override void Postprocess(IReadOnlyList<HeroGachaGroupData> loaded)
    {
        base.Postprocess(loaded);
        _groups.Replace(loaded);
    }
}
